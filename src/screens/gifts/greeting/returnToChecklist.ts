import { frontNavigation } from '@/navigation/navigation';
import type { GiftDoneKey } from '@/navigation/params/giftsRouteParams';

/** Closes the editor with all that lies over it and opens the checklist anew, over the Frames tab. */
export function returnToChecklist(giftId: number, doneKey?: GiftDoneKey) {
  frontNavigation.navigate('Frames');
  frontNavigation.navigate('GiftSetupSteps', { giftId, doneKey });
}
