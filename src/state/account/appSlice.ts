import { type Action, STATE_RESTORED } from '@/core/action';
import * as types from '@/core/actionTypes';
import { SHOP_LOCATIONS } from '@/core/commonConstants';
import type {
  AppConfiguration,
  DeviceGps,
  MinimumVersions,
  UserProfile,
} from '@/core/records/accountRecords';

export interface AppState {
  /** "active", "inactive" or "background" */
  appStatus: string;
  /** The Wi-Fi network of the phone, as last read for setting up a frame. */
  ssid: string;
  config: AppConfiguration;
  /** The account's country as the profile or the settings name it. */
  location: string | undefined;
  /** The country of the last profile; "home" when that has none. */
  country: string;
  gps: DeviceGps;
  minimumVersions: MinimumVersions;
  /** Push notifications received since the start. */
  recvNotificationCtr: number;
}

const initialState: AppState = {
  appStatus: 'active',
  ssid: '',
  config: {},
  location: SHOP_LOCATIONS,
  country: '',
  gps: {},
  minimumVersions: {},
  recvNotificationCtr: 0,
};

export function app(state: AppState = initialState, action: Action): AppState {
  switch (action.type) {
    case STATE_RESTORED: {
      const { profile } = (action.payload.user ?? {}) as { profile?: UserProfile };
      return {
        ...state,
        config: { ...state.config, notificationDialog: false },
        // Until the profile comes again, which may need a connection.
        location: profile?.country ?? state.location,
      };
    }
    case types.LOGOUT_SUCCESS:
    case types.RESET_ACTION_SUCCESS:
      return initialState;
    case types.GET_USER_PROFILE_SUCCESS: {
      const country = action.payload.profile.country ?? 'home';
      return state.country !== '' && state.country === country ? state : { ...state, country };
    }
    case types.UPDATE_APP_STATE:
      return { ...state, appStatus: action.payload };
    case types.GET_WIFISSID_SUCCESS:
      return { ...state, ssid: action.payload.ssid };
    case types.GET_WIFISSID_ERROR:
      return { ...state, ssid: '' };
    case types.GET_CONFIG:
    case types.GET_CONFIG_ERROR:
      return { ...state, config: {} };
    case types.GET_CONFIG_SUCCESS:
      return { ...state, config: action.payload.config };
    case types.ACCEPT_TNC_LICENSE:
      return { ...state, config: { user_accepted_tnc: true } };
    case types.SET_LOCATION_SETTING:
      return { ...state, location: action.payload.location };
    case types.SET_DEVICE_GPS_INFO:
      return { ...state, gps: action.payload };
    case types.GET_MINIMUM_APP_VERSIONS_SUCCESS:
      return { ...state, minimumVersions: action.payload };
    case types.BROADCAST_NOTIFICATION:
      return { ...state, recvNotificationCtr: state.recvNotificationCtr + 1 };
    default:
      return state;
  }
}
