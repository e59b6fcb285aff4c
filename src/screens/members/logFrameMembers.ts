import { analytics } from '@/platform/analytics';
import type { Viewer } from './memberRights';

type Step =
  | 'add_new_mmbr_input'
  | 'invite_friend_btn'
  | 'friends_btn'
  | 'friends_friend_select'
  | 'friends_add_btn'
  | 'friends_cancel_btn';

/** The steps of an invitation are counted for frames only, apart for owners and admins. */
export function logFrameMembers({ isSharedFrame, role }: Viewer, step: Step) {
  if (isSharedFrame) analytics.logAction(`sf_${role === 'owner' ? 'owner' : 'admin'}_frm_mmbr_${step}`);
}
