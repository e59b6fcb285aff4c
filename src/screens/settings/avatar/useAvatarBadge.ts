import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import { useGuardedPress } from '@/kit/press/pressGuards';
import { useAppNavigation } from '@/navigation/navigation';
import { isInitialsPicture } from '@/platform/avatarSource';
import { onboardingShow, selectAvatar } from '@/state/account/appSelectors';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';
import { type AvatarHost, useAvatarSources } from './useAvatarSources';

/** The user's picture with its badge: a press shows the picture, or offers to choose a first one. */
export function useAvatarBadge(host: AvatarHost, onOffline: () => void) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const uri = useSelector(selectAvatar).source?.uri;
  const isIntroduced = useSelector((state: RootState) => onboardingShow(state, 'avatar', 'badge'));
  const hasPicture = !!uri && !isInitialsPicture(uri) && !uri.includes('&name=');
  const openSources = useAvatarSources({
    host,
    onOffline,
    onPicked: galleryAvatar => navigate('AvatarPreview', { galleryAvatar }),
  });

  function press() {
    if (isIntroduced) dispatch({ type: types.HIDE_AVATAR_BADGE });
    if (hasPicture) navigate('AvatarPreview', { currentAvatar: uri });
    else openSources();
  }
  return {
    source: hasPicture ? { uri } : null,
    glyph: hasPicture ? ('edit' as const) : ('camera' as const),
    onPress: useGuardedPress(press, { wait: 600, restarts: true }),
  };
}
