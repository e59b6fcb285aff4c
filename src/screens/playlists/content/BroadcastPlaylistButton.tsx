/*
 * Shows the cast button in a playlist's header, but only where casting is offered; a press leads
 * on to the TV scan.
 */
import { useEffect } from 'react';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import * as types from '@/core/actionTypes';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { useAppNavigation } from '@/navigation/navigation';
import { marketing } from '@/platform/marketing';
import { useAppDispatch } from '@/state/useAppDispatch';
import { BroadcastTooltip } from './BroadcastTooltip';
import { useIsCastOffered } from './useIsCastOffered';

export function BroadcastPlaylistButton({ playlistId }: { playlistId: number }) {
  // The button is a component of its own so that its hooks, and with them the request for TV
  // sessions, run only when casting is offered.
  return useIsCastOffered() ? <CastButton playlistId={playlistId} /> : null;
}

function CastButton({ playlistId }: { playlistId: number }) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  // Asks for the sessions when the button appears, not on each render, as dispatch is the only
  // dependency.
  useEffect(() => {
    dispatch({ type: types.GET_TV_SESSIONS });
  }, [dispatch]);
  return (
    <GuardedButton
      accessibilityLabel={t('playlists.tv.castToTv')}
      checkConnection
      hitSlop={15}
      onPress={() => {
        marketing.logCustomEvent('zyrcast_click');
        navigation.navigate('TvScan', { playlistId });
      }}
    >
      <LumoraIcon name="tv-slideshow" testID="TvSlideshow" size={24} color="grey900" />
      <BroadcastTooltip />
    </GuardedButton>
  );
}
