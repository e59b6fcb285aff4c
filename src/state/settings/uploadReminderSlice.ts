import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { RequestMeta } from '@/core/records/requestMeta';
import type { UploadReminderEntry } from '@/core/records/settingsRecords';

/** This device's reminder, and who of its users answered the offer of one. */
export interface UploadReminderState extends UploadReminderEntry {
  /** Profile ids of those who turned the offer down. */
  isHidden: number[];
  /** Profile ids of those who answered the dialog. */
  hasClickedUploadReminderInfoModal?: number[];
  meta?: RequestMeta;
}

const initialState: UploadReminderState = { isHidden: [] };

export function uploadReminder(
  state: UploadReminderState = initialState,
  action: Action,
): UploadReminderState {
  switch (action.type) {
    case types.GET_UPLOAD_REMINDER_STATE:
      return { ...state, meta: { loading: true, error: '' } };
    case types.GET_UPLOAD_REMINDER_STATE_SUCCESS:
      return { ...state, ...action.payload, meta: { loading: false, error: '' } };
    case types.GET_UPLOAD_REMINDER_STATE_ERROR:
      return { ...state, meta: { loading: false, error: action.payload.error } };
    case types.HIDE_UPLOAD_REMINDER_SWITCH:
      return { ...state, isHidden: [...state.isHidden, action.payload.userProfileId] };
    case types.SET_UPLOAD_REMINDER_INFO_MODAL_CLICKED: {
      const answered = state.hasClickedUploadReminderInfoModal ?? [];
      return { ...state, hasClickedUploadReminderInfoModal: [...answered, action.payload.userProfileId] };
    }
    case types.LOGOUT_SUCCESS: {
      const { isHidden, hasClickedUploadReminderInfoModal } = state;
      return { ...initialState, isHidden, hasClickedUploadReminderInfoModal };
    }
    default:
      return state;
  }
}
