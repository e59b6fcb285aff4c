/*
 * Shows the step for inviting others to an album, which can also be skipped. Two selectors work
 * together: one decides whether the step is enabled, the other finds the album to share. Where
 * either finds nothing, the user gets the same toast.
 */
import { useSelector } from 'react-redux';
import { SetupStep } from '@/components/checklist/SetupStep';
import { FO_ONBOARDING, SHARE_PLAYLIST_TODO } from '@/core/featureConstants';
import { useTranslate } from '@/i18n/useTranslate';
import { gettingStarted } from '@/navigation/gettingStarted';
import { useAppNavigation } from '@/navigation/navigation';
import { useToast } from '@/state/notifications/toastHooks';
import { selectFirstStandardPlaylistId, selectHasNormalPlaylist } from '@/state/selectors';
import { logList } from './logList';
import { type TodoProps, useTodo } from './useTodo';

export function SharePlaylistTodo(props: TodoProps) {
  const t = useTranslate();
  const { kind } = props;
  const navigation = useAppNavigation();
  const toast = useToast();
  const { row, skippable } = useTodo(props);
  const hasAlbum = !!useSelector(selectHasNormalPlaylist);
  // Other people's albums cannot be shared on.
  const playlistId = useSelector(selectFirstStandardPlaylistId);
  const askForPhotos = () => toast.say(t('onboarding.mobile.sharePlaylist.disabledToast'));

  function press() {
    // Logged first, so a press that ends in the toast counts too.
    logList(kind, kind === FO_ONBOARDING ? 'share_your_playlist' : 'share_playlist');
    // `hasAlbum` comes from another selector, so an enabled step can still lack an album to share.
    if (!playlistId) return askForPhotos();
    gettingStarted.begin({ sharePlaylistTodo: kind });
    navigation.returnTo('OnboardingSharedPlaylist', { playlistId, mobileOnboarding: SHARE_PLAYLIST_TODO });
  }
  // A finished step is not disabled and keeps its press, so sharing can be repeated.
  return (
    <SetupStep
      {...row}
      {...skippable('share_plist_skip')}
      titleTl={row.isDone ? 'onboarding.mobile.memberInvited' : 'gifting.inviteOthersToContribute'}
      iconName="friends-add"
      disabled={!row.isDone && !hasAlbum}
      onPress={press}
      onPressDisabled={askForPhotos}
    />
  );
}
