import type { GiftDoneKey } from '@/navigation/params/giftsRouteParams';

export interface StepProps {
  giftId: number;
  recipientName: string | undefined;
  /** The step that has just been done. */
  doneKey: GiftDoneKey | undefined;
}
