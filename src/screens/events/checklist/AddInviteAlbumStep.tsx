/*
 * The checklist row for inviting guests to an event's album. It is done when guests are known or
 * the step was skipped; a tap opens the list of contributors, and skipping sets doneKey and
 * records the step.
 */
import { useSelector } from 'react-redux';
import { SetupStep } from '@/components/checklist/SetupStep';
import { useAppNavigation } from '@/navigation/navigation';
import {
  useCreateSelectContributorsByEventHostId,
  useCreateSelectStepDataByEventHostId,
} from '@/state/selectors';
import { useMarkStepLater } from '../useMarkStepLater';
import type { StepProps } from './stepProps';

export function AddInviteAlbumStep({ eventId, doneKey }: StepProps) {
  const { push, setParams } = useAppNavigation();
  const markLater = useMarkStepLater();
  const { list = [], skip = false } =
    useSelector(useCreateSelectStepDataByEventHostId({ eventHostId: eventId, stepKey: 'addContributor' })) ??
    {};
  const { emails = [] } = useSelector(useCreateSelectContributorsByEventHostId({ eventHostId: eventId }));
  // The contributors in the store take precedence and the recorded list is just a fallback; the
  // two are not added up. Three emails and two recorded guests give 3, no emails and two recorded
  // guests give 2.
  const count = emails.length || list.length;
  // Unlike in the cover and content rows, doneKey alone does not make this one done: the animation
  // waits for a guest or the skip mark.
  const isDone = count > 0 || skip;
  const descriptionTl = count > 0 ? 'events.youInvitedGuest' : 'events.inviteAlbumBody';

  // The record is written with an empty list. No guests are lost by that, since skipping is
  // offered only while the count is 0.
  function skipStep() {
    setParams({ doneKey: 'addContributor' });
    markLater({ eventHostId: eventId, key: 'addContributor', value: { list: [], skip: true } });
  }
  return (
    <SetupStep
      isDone={isDone}
      isSkipped={skip}
      animate={isDone && doneKey === 'addContributor'}
      enableSkip={count === 0}
      iconName="friends-add"
      titleTl="events.inviteAlbum"
      descriptionTl={skip ? undefined : descriptionTl}
      descriptionTp={{ count }}
      onPress={() => push('EventContributors', { eventId })}
      onPressSkip={skipStep}
    />
  );
}
