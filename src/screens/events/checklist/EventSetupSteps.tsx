import { useSelector } from 'react-redux';
import { ChecklistPage } from '@/components/checklist/ChecklistPage';
import * as types from '@/core/actionTypes';
import i18n from '@/i18n/i18n';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import {
  useCreateSelectPlaylistByEventHostId,
  useCreateSelectStepCountByEventHostId,
} from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { AddAlbumCoverStep } from './AddAlbumCoverStep';
import { AddContentStep } from './AddContentStep';
import { AddEventDetailStep } from './AddEventDetailStep';
import { AddInviteAlbumStep } from './AddInviteAlbumStep';

const STEPS = 4;

export function EventSetupSteps() {
  const { eventId = 0, doneKey, ...params } = useRouteParams<'EventSetupSteps'>();
  const dispatch = useAppDispatch();
  const { popToTop } = useAppNavigation();
  const playlist = useSelector(useCreateSelectPlaylistByEventHostId({ eventHostId: eventId }));
  const playlistId = playlist?.id ?? params.playlistId ?? -1;
  const count = useSelector(useCreateSelectStepCountByEventHostId({ eventId, playlistId }));

  function finish() {
    dispatch({
      type: types.SHOW_TOAST,
      payload: { theme: 'green', text: i18n.t('events.eventSuccessSetup') },
    });
    popToTop();
  }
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
