/*
 * The page on which a host completes the setup of an event in four rows. It works out the event,
 * its album and the number of finished steps, and passes the event and doneKey down. The rows
 * write their progress to the store and the route parameters, which brings it back here as a new
 * count.
 */
import { useSelector } from 'react-redux';
import { ChecklistPage } from '@/components/checklist/ChecklistPage';
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { useToast } from '@/state/notifications/toastHooks';
import {
  useCreateSelectPlaylistByEventHostId,
  useCreateSelectStepCountByEventHostId,
} from '@/state/selectors';
import { AddAlbumCoverStep } from './AddAlbumCoverStep';
import { AddContentStep } from './AddContentStep';
import { AddEventDetailStep } from './AddEventDetailStep';
import { AddInviteAlbumStep } from './AddInviteAlbumStep';

/**
 * Has to equal the number of rows below, as it is both the total shown and the threshold of the
 * button. With 3 steps done the button stays disabled.
 */
const STEPS = 4;

export function EventSetupSteps() {
  const t = useTranslate();
  const { eventId = 0, doneKey, ...params } = useRouteParams<'EventSetupSteps'>();
  const toast = useToast();
  const { popToTop } = useAppNavigation();
  const playlist = useSelector(useCreateSelectPlaylistByEventHostId({ eventHostId: eventId }));
  // The store comes first, then the parameter that AddContentStep sets after its own lookup. The
  // -1 tells that row to look the album up.
  const playlistId = playlist?.id ?? params.playlistId ?? -1;
  const count = useSelector(useCreateSelectStepCountByEventHostId({ eventId, playlistId }));

  function finish() {
    toast.say(t('events.eventSuccessSetup'), { theme: 'green' });
    popToTop();
  }
  // All rows get the same doneKey, and each compares it with its own name, so one row at most
  // animates.
  const step = { eventId, doneKey };
  return (
    <ChecklistPage
      title={{ tl: 'events.setupEvent' }}
      counter={{ tl: 'gifting.stepsCompleted', tp: { count, total: STEPS } }}
      button={{ tl: 'common.continue', disabled: count < STEPS, onPress: finish }}
    >
      <AddEventDetailStep {...step} />
      <AddAlbumCoverStep {...step} />
      <AddContentStep {...step} playlistId={playlistId} />
      <AddInviteAlbumStep {...step} />
    </ChecklistPage>
  );
}
