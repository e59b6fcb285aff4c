import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { Beneficiary, SuccessionAlbum, SuccessionTransfer } from '@/core/records/settingsRecords';

export interface DigitalSuccessionState {
  beneficiaries: Beneficiary[];
  /** Those who named the user as their beneficiary. */
  benefactors: Beneficiary[];
  isSheetVisible: boolean;
  /** A transfer is pending. */
  isRequested: boolean;
  transferDetails?: SuccessionTransfer;
  albums: SuccessionAlbum[];
  isBeneficiaryLoading: boolean;
}

const initState: DigitalSuccessionState = {
  beneficiaries: [],
  benefactors: [],
  isSheetVisible: false,
  isRequested: false,
  transferDetails: {},
  albums: [],
  isBeneficiaryLoading: false,
};

const hasContent = (details: object | undefined) => !!details && Object.keys(details).length > 0;

export function digitalSuccession(
  state: DigitalSuccessionState = initState,
  action: Action,
): DigitalSuccessionState {
  switch (action.type) {
    case types.SET_ACTIONSHEET_VISIBLITY:
      return { ...state, isSheetVisible: action.payload && !hasContent(state.transferDetails) };
    case types.GET_BENEFICIARIES:
      return { ...state, isBeneficiaryLoading: true };
    case types.GET_BENEFICIARIES_SUCCESS:
      return { ...state, beneficiaries: action.payload.contacts ?? [], isBeneficiaryLoading: false };
    // Nobody could be added while an empty list counts as loading.
    case types.GET_BENEFICIARIES_ERROR:
      return { ...state, isBeneficiaryLoading: false };
    case types.GET_TRANSFER_DETAILS_SUCCESS: {
      const { details } = action.payload;
      return { ...state, transferDetails: details, isRequested: hasContent(details) };
    }
    case types.GET_BENEFACTORS_SUCCESS:
      return { ...state, benefactors: action.payload.contacts ?? [] };
    case types.GET_ALBUM_LIST_SUCCESS:
      return { ...state, albums: action.payload.albums ?? [] };
    case types.DELETE_BENEFICIARY_SUCCESS:
    case types.CANCEL_TRANSFER_SUCCESS:
    case types.LOGOUT_SUCCESS:
      return initState;
    default:
      return state;
  }
}
