import { useState } from 'react';
import { useStore } from 'react-redux';
import { type Answer, AnswerButtons } from '@/components/buttons/AnswerButtons';
import type { Action } from '@/core/action';
import { useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { type Acceptances, type InvitationKind, invitationAnswers } from './invitationAnswers';

interface InviteResponseButtonProps {
  kind: InvitationKind;
  inviteId: number | string;
  acceptances?: Acceptances;
}

/** Answers the invitation in view; answers to others that are still on their way go on meanwhile. */
export function InviteResponseButton({ kind, inviteId, acceptances = {} }: InviteResponseButtonProps) {
  const store = useStore<RootState, Action>();
  const toast = useToast();
  const navigation = useAppNavigation();
  const [running, setRunning] = useState<Partial<Record<string, Answer>>>({});
  const setBusy = (answer?: Answer) => setRunning(others => ({ ...others, [inviteId]: answer }));

  function accept() {
    const { acceptAction, request, noteAccepted, reload } = invitationAnswers[kind](store, inviteId);
    const finish = () => {
      setBusy();
      reload(true);
    };
    const resolve = () => {
      noteAccepted(acceptances);
      finish();
    };
    const reject = (failure: unknown) => {
      toast.fail(failure);
      finish();
    };
    analytics.logAction(acceptAction);
    setBusy('accept');
    store.dispatch(request({ resolve, reject }));
  }
  function decline() {
    const { declineAction, reportsRefusedDecline, confirmDecline, reload } = invitationAnswers[kind](
      store,
      inviteId,
    );
    const finish = () => {
      setBusy();
      reload(false);
    };
    const reject = (failure: unknown) => {
      if (!reportsRefusedDecline) toast.fail(failure);
      finish();
    };
    analytics.logAction(declineAction);
    confirmDecline(navigation, { onStart: () => setBusy('decline'), resolve: finish, reject });
  }
  return (
    <AnswerButtons
      key={inviteId}
      buttonId="InvitationResponseButton"
      throttleTime={1200}
      busy={running[inviteId]}
      busyScale={1.1}
      onAccept={accept}
      onDecline={decline}
    />
  );
}
