/*
 * Asks whether to end the running cast in favour of this playlist. The red button passes the
 * `onConfirm` of the route through `afterClosing`; cancel has no handler, so the caller hears
 * nothing of it.
 */
import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { afterClosing } from '@/components/dialogs/afterClosing';
import { useRouteParams } from '@/navigation/navigation';

/** Another cast is running and would have to end first. */
export function PlaylistCastLimitDialog() {
  const { onConfirm } = useRouteParams<'PlaylistCastLimitDialog'>();
  return (
    <ActionDialog
      titleTl="playlists.tv.castThisPlaylist?"
      descriptionTl="playlists.tv.endCastToScan"
      isVertical
      buttons={[
        { tl: 'playlists.tv.endShowAndCast', textColor: 'red', onPress: afterClosing(onConfirm) },
        { tl: 'common.cancel', textColor: 'grey04' },
      ]}
    />
  );
}
