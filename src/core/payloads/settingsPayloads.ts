import type { Feedback } from '@/core/records/feedbackRecords';
import type {
  AbTestingConfig,
  AccountChange,
  Beneficiary,
  SettingsChange,
  SuccessionAlbum,
  SuccessionTransfer,
  UploadReminderEntry,
} from '@/core/records/settingsRecords';
import type { ReminderRequest } from '@/core/settings/reminderSchedule';
import type { Callbacks, ErrorPayload } from '../action';

interface MessageOnly {
  errorMessage?: string;
}

export interface SettingsPayloads {
  GET_SETTINGS: undefined;
  GET_SETTINGS_SUCCESS: { settings: SettingsChange };
  GET_SETTINGS_ERROR: ErrorPayload;
  SET_SETTINGS: { settings: SettingsChange } & Callbacks;
  /** `isPending`: shown already, while its request is still on its way. */
  SET_SETTINGS_SUCCESS: { settings: SettingsChange; isPending?: boolean };
  SET_SETTINGS_ERROR: ErrorPayload;
  /** `locale` is a language code such as "de"; `source` names the sender. */
  SET_LANGUAGE_SETTING: { locale: string; source?: string };
  SUBMIT_CHANGE_USER_SETTINGS: { data: AccountChange } & Callbacks;
  SUBMIT_CHANGE_USER_SETTINGS_SUCCESS: { data: Omit<AccountChange, 'password'> };
  SUBMIT_CHANGE_USER_SETTINGS_FAIL: ErrorPayload;
  GET_SYSTEM_FEATURES: undefined;
  GET_SYSTEM_FEATURES_SUCCESS: { settings: unknown };
  GET_SYSTEM_FEATURES_ERROR: ErrorPayload;

  SUBMIT_FEEDBACK: { feedbacks: Feedback } & Callbacks;
  SUBMIT_FEEDBACK_SUCCESS: undefined;
  SUBMIT_FEEDBACK_ERROR: ErrorPayload;

  GET_ABTESTING_CONFIG: undefined;
  GET_ABTESTING_CONFIG_SUCCESS: AbTestingConfig;
  GET_ABTESTING_CONFIG_ERROR: ErrorPayload;

  GET_UPLOAD_REMINDER_STATE: Callbacks<UploadReminderEntry | undefined> | undefined;
  GET_UPLOAD_REMINDER_STATE_SUCCESS: UploadReminderEntry;
  GET_UPLOAD_REMINDER_STATE_ERROR: ErrorPayload;
  SET_UPLOAD_REMINDER_STATE: ReminderRequest & Callbacks;
  GET_UPLOAD_REMINDER_DEVICE_TRACKER: Callbacks | undefined;
  HIDE_UPLOAD_REMINDER_SWITCH: { userProfileId: number };
  SET_UPLOAD_REMINDER_INFO_MODAL_CLICKED: { userProfileId: number };

  GET_BENEFICIARIES: undefined;
  GET_BENEFICIARIES_SUCCESS: { contacts?: Beneficiary[] };
  GET_BENEFICIARIES_ERROR: { hasError?: string };
  ADD_BENEFICIARY: Beneficiary[];
  ADD_BENEFICIARY_SUCCESS: unknown;
  ADD_BENEFICIARY_ERROR: ErrorPayload;
  UPDATE_BENEFICIARY: Beneficiary[];
  UPDATE_BENEFICIARY_SUCCESS: unknown;
  UPDATE_BENEFICIARY_ERROR: ErrorPayload;
  /** Withdraws the plan. */
  DELETE_BENEFICIARY: Beneficiary[];
  DELETE_BENEFICIARY_SUCCESS: unknown;
  DELETE_BENEFICIARY_ERROR: ErrorPayload;
  SHOW_DS_ACTIONS: boolean;
  SET_ACTIONSHEET_VISIBLITY: boolean;
  GET_TRANSFER_DETAILS: undefined;
  GET_TRANSFER_DETAILS_SUCCESS: { details?: SuccessionTransfer };
  CANCEL_TRANSFER: { cancelToken: string } & Callbacks;
  CANCEL_TRANSFER_SUCCESS: unknown;
  CANCEL_TRANSFER_ERROR: MessageOnly;
  GET_BENEFACTORS: undefined;
  GET_BENEFACTORS_SUCCESS: { contacts?: Beneficiary[] };
  GET_BENEFACTORS_ERROR: MessageOnly;
  GET_ALBUM_LIST: undefined;
  GET_ALBUM_LIST_SUCCESS: { albums?: SuccessionAlbum[] };
  GET_ALBUM_LIST_ERROR: MessageOnly;
  DOWNLOAD_ALBUM: { albumId: number } & Callbacks;
  DOWNLOAD_ALBUM_SUCCESS: unknown;
  DOWNLOAD_ALBUM_ERROR: MessageOnly;
}
