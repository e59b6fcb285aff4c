/*
 * Event names for logForRole, by the user's role on the frame: one set for entering the assign
 * screen, one for toggling.
 */
import type { RoleActions } from '../roleActions';

export const assignEnterEventLog: RoleActions = {
  owner: 'sf_owner_frm_pg_assign_pl_btn',
  admin: 'sf_admin_frm_pg_assign_pl_btn',
  member: 'sf_mmbr_frm_pg_assign_pl_btn',
};

export const toggleEventLog: RoleActions = {
  owner: 'sf_owner_frm_pg_assign_pl_toggle',
  admin: 'sf_admin_frm_pg_assign_pl_toggle',
  member: 'sf_mmbr_frm_pg_assign_pl_toggle',
};
