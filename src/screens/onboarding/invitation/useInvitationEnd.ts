import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useOnLeaving } from '@/components/useOnLeaving';
import { isLinkLoader } from '@/navigation/linkTable';
import { currentRouteName, frontNavigation } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import type { Acceptances } from '@/screens/onboarding/shared/invitationAnswers';
import { useLoadFrames } from '@/state/frames/useLoadFrames';
import type { RootState } from '@/state/rootState';
import { selectActiveMobileOnboarding } from '@/state/selectors';
import { useRunLater } from '@/state/useRunLater';
import { afterInvitations } from './afterInvitations';

const CLOSING_MS = 400;

/** Closes the screen with its last card, and leads on however it closes. The answers go into the returned record. */
export function useInvitationEnd(hasCards: boolean, isFromList: boolean): Acceptances {
  const close = useCloseScreen();
  const runLater = useRunLater();
  const loadFrames = useLoadFrames();
  const { getState } = useStore<RootState>();
  const [acceptances] = useState<Acceptances>({});
  const hadCards = useRef(false);
  const isEmptied = useRef(false);

  useEffect(() => {
    if (hasCards) hadCards.current = true;
    else if (hadCards.current) {
      // A link to a gift takes away the gift of the link before, and leads on by itself.
      isEmptied.current = !isLinkLoader(currentRouteName() ?? '');
      close();
    }
  }, [hasCards, close]);

  // Not on "beforeRemove": the navigator does not send it when a tab beneath comes to the front.
  useOnLeaving(() => {
    const offered = selectActiveMobileOnboarding(getState());
    const next = afterInvitations(acceptances, { isEmptied: isEmptied.current, isFromList, offered });
    if (!next) return;
    runLater(() => {
      if ('giftId' in next) return frontNavigation.navigate('GiftSetupSteps', next);
      void loadFrames();
      frontNavigation.navigate('MobileOnboardingDialog', next);
    }, CLOSING_MS);
  });
  return acceptances;
}
