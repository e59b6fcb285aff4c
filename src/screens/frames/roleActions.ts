import type { FrameRole } from '@/core/records/frameRecords';
import { analytics } from '@/platform/analytics';

export type RoleActions = Partial<Record<FrameRole, string>>;

/** The controls of a shared frame are counted under a name for each role; without a role nothing is. */
export function logForRole(actions: RoleActions, role: FrameRole | undefined) {
  const action = role && actions[role];
  if (action) analytics.logAction(action);
}
