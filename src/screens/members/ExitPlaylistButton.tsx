/*
 * Leaves a shared album and, once that has succeeded, logs the exit and returns to the first
 * screen of the stack. The button needs a connection to be enabled, and it is left out while the
 * store holds the gift that the album belongs to.
 */
import { useSelector } from 'react-redux';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { LEAVE_SHARED_PLAYLIST } from '@/core/actionTypes';
import { ButtonGroup } from '@/kit/display/ButtonGroup';
import { useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { usePlaylistActions } from '@/screens/playlists/shared/usePlaylistActions';
import { selectGift, selectIsConnected, selectPlaylist } from '@/state/selectors';

interface ExitPlaylistButtonProps {
  playlistId: number;
  playlistName: string | undefined;
}

/** A guest leaves the album here; the album of a gift is left together with the gift. */
export function ExitPlaylistButton({ playlistId, playlistName }: ExitPlaylistButtonProps) {
  const navigation = useAppNavigation();
  const doAction = usePlaylistActions();
  const isConnected = useSelector(selectIsConnected);
  const playlist = useSelector(selectPlaylist)[playlistId];
  const gifts = useSelector(selectGift);
  // This return stands below the hooks, so they run in the same order on each render. An album
  // whose gift is not in the store still gets its button.
  if (playlist?.giftId && gifts[playlist.giftId]) return null;

  function onSuccess() {
    analytics.logAction('sp_guest_exit_playlist');
    navigation.popToTop();
  }
  // The name given by the caller wins; the stored one steps in only when that is undefined.
  const name = playlistName ?? playlist?.name;
  return (
    <ButtonGroup>
      <ButtonCTA
        type="extended-fab"
        destructive
        tl="playlists.exitPlaylist"
        numberOfLines={1}
        adjustsFontSizeToFit
        disabled={!isConnected}
        onPress={() => doAction({ type: LEAVE_SHARED_PLAYLIST, playlistId, name }, { onSuccess })}
      />
    </ButtonGroup>
  );
}
