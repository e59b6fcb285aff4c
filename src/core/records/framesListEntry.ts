import type { FrameInvitation, FrameRecord, RemovedFrame } from './frameRecords';
import type { Gift, GiftInvitation } from './giftRecords';

/**
 * What the frames list shows under one id. The kinds are told apart by the fields they carry: `memberId` an
 * invitation, `ownerUsername` a removed frame, `giftCode` a gift, both dates a gift invitation.
 */
export type FramesListEntry = Partial<FrameRecord & FrameInvitation & RemovedFrame & Gift & GiftInvitation>;
