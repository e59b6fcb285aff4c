/*
 * The checklist row for the cover of an event's album. It combines the stored mark of the step,
 * the cover in the event's details and the route's doneKey into one done state, and a tap starts
 * the cover picker by way of usePickWithRoom.
 */
import { useSelector } from 'react-redux';
import { DocumentSearchSVG } from '@/assets/pictures/lineIcons';
import { SetupStep } from '@/components/checklist/SetupStep';
import { color } from '@/kit/theme/colorPalette';
import { usePickWithRoom } from '@/screens/upload/shared/usePickWithRoom';
import {
  useCreateSelectEventDetailsByEventHostId,
  useCreateSelectStepDataByEventHostId,
} from '@/state/selectors';
import { useCoverPicker } from '../shared/useCoverPicker';
import type { StepProps } from './stepProps';

export function AddAlbumCoverStep({ eventId, doneKey }: StepProps) {
  const mark = useSelector(
    useCreateSelectStepDataByEventHostId({ eventHostId: eventId, stepKey: 'addAlbumCover' }),
  );
  const { coverUrl } = useSelector(useCreateSelectEventDetailsByEventHostId({ eventId }));
  const pick = usePickWithRoom('plus_button', useCoverPicker(eventId));
  // doneKey names the step that was finished last. It counts as done below too, so the row can
  // animate even while the store has neither a mark nor a cover.
  const animate = doneKey === 'addAlbumCover';
  const isDone = !!mark || !!coverUrl || animate;
  return (
    <SetupStep
      isDone={isDone}
      animate={animate}
      titleTl="events.albumCover"
      descriptionTl={isDone ? 'events.albumCoverAdded' : 'events.albumCoverBody'}
      iconComponent={isDone ? undefined : <DocumentSearchSVG color={color.teal700} />}
      checkConnection
      onPress={pick}
    />
  );
}
