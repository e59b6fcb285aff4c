import { deepEqual } from 'fast-equals';
import { type Action, STATE_RESTORED } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { PickedAsset } from '@/core/records/assetRecords';
import type { RequestMeta } from '@/core/records/requestMeta';
import type { NewAlbum, UploadIntent, UploadItem } from '@/core/records/uploadRecords';
import {
  addEditedAsset,
  assignCaption,
  processSelectedAssets,
  trimeVideoLength,
  updateAllVideoLength,
  updateAssetSource,
} from './pickedAssets';

interface AssetsMeta extends RequestMeta {
  intent?: UploadIntent;
  /** A pick was refused because an upload is still running. */
  uploadingDialogue?: boolean;
}

/** What the user is about to send, and the files that the last export made of it. */
export interface AssetsState {
  assets: PickedAsset[];
  meta: AssetsMeta;
  exportedAssets?: UploadItem[];
  /** The one that the service is asked to make for what is picked; one that was left has taken its photos along. */
  newAlbum?: NewAlbum | undefined;
}

export const initialState: AssetsState = { assets: [], meta: { loading: false, error: '' } };

/**
 * What was taken here and lies nowhere else, with all that was picked beside it; nothing while an album is asked for
 * that takes it along.
 */
export function unsentPicks({ assets, newAlbum }: Partial<AssetsState>): PickedAsset[] {
  const isOnItsWay = !!newAlbum && !newAlbum.isLeft;
  return !isOnItsWay && Array.isArray(assets) && assets.some(({ isTaken }) => isTaken) ? assets : [];
}

/** No screen comes back to anything else that was picked in an earlier run. */
const restored = (saved: Partial<AssetsState> = {}): AssetsState => ({
  ...initialState,
  assets: unsentPicks(saved),
  newAlbum: saved.newAlbum && { ...saved.newAlbum, isLeft: true },
});

function keepNewAlbum(state: AssetsState, newAlbum: NewAlbum | undefined): AssetsState {
  // It takes its photos along; what was picked since belongs to another task.
  const isOfPicks = !!newAlbum?.isLeft && state.newAlbum?.items === newAlbum.items;
  return { ...state, assets: isOfPicks ? [] : state.assets, newAlbum };
}

const leftAlbum = ({ newAlbum }: AssetsState) => (newAlbum?.isLeft ? newAlbum : undefined);

export function assets(state: AssetsState = initialState, action: Action): AssetsState {
  const metaWith = (change: Partial<AssetsMeta>): AssetsMeta => ({ ...state.meta, ...change });
  const started = { loading: true, error: '' };
  const done = { loading: false, error: '' };
  switch (action.type) {
    // A new record takes the place of the stored one.
    case STATE_RESTORED:
      return restored(action.payload?.assets as Partial<AssetsState> | undefined);
    case types.GET_ASSETS:
    case types.GET_SOCIAL_ASSETS:
    case types.GET_CAMERA_ASSETS:
      return { ...state, meta: metaWith(started) };
    case types.GET_ASSETS_SUCCESS:
    case types.GET_CAMERA_ASSETS_SUCCESS:
      return processSelectedAssets(state, action.payload.assets);
    case types.GET_ASSETS_ERROR:
      return { ...state, meta: metaWith({ loading: false, error: action.payload.error }) };
    case types.SHOW_UPLOAD_PROGRESS_DIALOGUE:
      return { ...state, meta: metaWith({ uploadingDialogue: true }) };
    case types.HIDE_UPLOAD_PROGRESS_DIALOGUE:
      return { ...state, meta: metaWith({ uploadingDialogue: false }) };
    case types.EXPORT_ASSETS:
      return {
        ...state,
        exportedAssets: undefined,
        meta: metaWith({ ...started, intent: action.payload.intent }),
      };
    case types.EXPORT_ASSETS_SUCCESS:
      return { ...state, exportedAssets: action.payload.exportedAssets, meta: metaWith(done) };
    case types.EXPORT_ASSETS_ERROR:
      return {
        ...state,
        exportedAssets: undefined,
        meta: metaWith({ loading: false, error: action.payload.error }),
      };
    case types.CLEAR_SELECTED_ASSETS:
      return { ...state, assets: [], newAlbum: leftAlbum(state), meta: metaWith(done) };
    case types.KEEP_NEW_ALBUM:
      return keepNewAlbum(state, action.payload);
    case types.REMOVE_ASSETS: {
      const removed = action.payload.asset;
      const assets = state.assets.filter(asset => !deepEqual(asset, removed));
      return { assets, newAlbum: leftAlbum(state), meta: metaWith(done) };
    }
    case types.ASSIGNED_CAPTION:
      return assignCaption(state, action.payload);
    case types.TRIMED_VIDEO_LENGTH:
      return trimeVideoLength(state, action.payload);
    case types.UPDATE_ASSET_VIDEOLENGTH:
      return updateAllVideoLength(state, action.payload);
    case types.ADD_EDITED_ASSET_SOURCE:
      return addEditedAsset(state, action.payload);
    case types.UPDATE_SELECTED_ASSET_SOURCE:
      return updateAssetSource(state, action.payload);
    case types.LOGOUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
}
