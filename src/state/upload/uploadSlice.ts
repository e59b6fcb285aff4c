import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { PickedAsset } from '@/core/records/assetRecords';
import {
  type PlaylistId,
  type SocialUploadItem,
  UPLOAD_STATUS_COMPLETED,
  UPLOAD_STATUS_ERROR,
  UPLOAD_STATUS_QUEUE,
  UPLOAD_STATUS_UPLOADING,
  type UploadDestinations,
  type UploadItem,
  type UploadItemMeta,
} from '@/core/records/uploadRecords';
import i18n from '@/i18n/i18n';
import { updateItemInArray } from '../sliceHelpers';

/** Items of outside sources have no file, and so no result of their own. */
export type QueuedItem = UploadItem | (SocialUploadItem & { fullFilePath?: undefined });

interface QueueMeta {
  /** True from the start of the job to its end. */
  loading: boolean;
  status: string;
  error?: unknown;
  /** How many files have a result. */
  elapsed?: number;
}

/** The one job; most of its fields exist only while it runs. */
export interface UploadState {
  items: QueuedItem[];
  meta: QueueMeta;
  receivers?: string[];
  friends?: string[];
  albumId?: number;
  playlistIds?: PlaylistId[];
  previousOriginalItems?: object;
  totalItems: number;
  /** Seconds, of the last result of a file. */
  lastUpdate?: number;
  isSocialUpload?: boolean;
  socialUploadStatus?: string;
  handedOver?: HandedOver | undefined;
  unprepared?: UnpreparedJob | undefined;
}

/** What the user has sent, while its files are being made ready. */
export interface UnpreparedJob {
  items: PickedAsset[];
  receivers: UploadDestinations;
  /** How often that was begun; once, if nothing else is said. */
  tries?: number;
}

/** What the last job brought to the service, which still has to process it. */
export interface HandedOver {
  count: number;
  playlistIds: PlaylistId[];
  /** In milliseconds. */
  at: number;
}

export const initialState: UploadState = {
  items: [],
  meta: { loading: false, status: '', error: '', elapsed: 0 },
  receivers: [],
  friends: [],
  albumId: 0,
  playlistIds: [],
  previousOriginalItems: {},
  totalItems: 0,
  lastUpdate: 0,
};

interface Request extends UploadDestinations {
  items?: QueuedItem[];
  retry?: boolean;
}

function takeRequest(state: UploadState, request: Request): UploadState {
  const { items = [], friends, playlistIds = [], albumId = 0, retry } = request;
  return {
    items,
    meta: state.meta,
    receivers: friends,
    friends: friends ?? [],
    playlistIds,
    albumId,
    previousOriginalItems: { items, friends, playlistIds, albumId, retry },
    totalItems: retry ? state.totalItems : items.length,
  };
}

function handOver({ items, playlistIds = [], handedOver }: UploadState): HandedOver | undefined {
  // The end of a job can be told twice.
  if (items.length === 0) return handedOver;
  const count = items.filter(({ meta }) => meta?.status === UPLOAD_STATUS_COMPLETED).length;
  return count > 0 ? { count, playlistIds, at: Date.now() } : undefined;
}

/** Once the first of them stands in the playlist, nobody waits any more: it may soon be removed again. */
function arrive(state: UploadState, playlistId: number): UploadState {
  const { handedOver } = state;
  const playlistIds = handedOver?.playlistIds.filter(id => Number(id) !== playlistId);
  if (!handedOver || playlistIds?.length === handedOver.playlistIds.length) return state;
  return { ...state, handedOver: { ...handedOver, playlistIds: playlistIds ?? [] } };
}

/** Whatever becomes of the queue meanwhile: a renewed session, for one, empties it. */
function unprepared(job: UnpreparedJob | undefined, action: Action): UnpreparedJob | undefined {
  switch (action.type) {
    case types.EXPORT_ASSETS: {
      const { items, receivers, tries = 1 } = action.payload;
      return receivers && { items, receivers, tries };
    }
    case types.EXPORT_ASSETS_SUCCESS:
    case types.EXPORT_ASSETS_ERROR:
    case types.LOGOUT_SUCCESS:
      return undefined;
    default:
      return job;
  }
}

const queued = (): UploadItemMeta => ({
  status: UPLOAD_STATUS_QUEUE,
  statusLabel: i18n.t('common.queued'),
  progress: 0,
});

const changeFile = (
  items: QueuedItem[],
  path: string | undefined,
  change: (meta?: UploadItemMeta) => UploadItemMeta,
) => {
  if (path === undefined) return items;
  return updateItemInArray(items, 'fullFilePath', path, item => ({ ...item, meta: change(item.meta) }));
};

export function upload(state: UploadState = initialState, action: Action): UploadState {
  const next = queue(state, action);
  const job = unprepared(state.unprepared, action);
  return next.unprepared === job ? next : { ...next, unprepared: job };
}

function queue(state: UploadState, action: Action): UploadState {
  switch (action.type) {
    case types.UPLOAD_ITEMS:
      return takeRequest(state, action.payload);
    case types.UPLOAD_SOCIAL_ASSETS:
      return { ...takeRequest(state, action.payload.items), isSocialUpload: true };
    case types.UPLOAD_ITEM_STARTED:
      return {
        ...state,
        items: state.items.map(item => ({ ...item, meta: queued() })),
        meta: { ...state.meta, loading: true, error: '', elapsed: 0 },
      };
    case types.UPLOAD_ITEMS_STATE_CHANGED: {
      const { elapsed, item } = action.payload;
      const { items, receivers, friends, playlistIds, albumId, previousOriginalItems, totalItems } = state;
      const change = (meta?: UploadItemMeta) => ({
        ...meta,
        status: item.status,
        statusLabel: undefined,
        progress: 0,
        ...item,
      });
      return {
        items: changeFile(items, item.fullFilePath, change),
        meta: { error: '', status: UPLOAD_STATUS_UPLOADING, loading: true, elapsed },
        receivers,
        friends,
        playlistIds,
        albumId,
        previousOriginalItems,
        totalItems,
      };
    }
    case types.SAVE_UPLOADED_META: {
      const { file, fullFilePath } = action.payload;
      const result = { ...action.payload, loading: false, error: '', progress: 1 };
      return {
        ...state,
        items: changeFile(state.items, file ?? fullFilePath, () => result),
        lastUpdate: Math.round(Date.now() / 1000),
      };
    }
    case types.SOCIAL_UPLOAD_STATUS:
      return { ...state, socialUploadStatus: action.payload.status };
    case types.UPLOAD_SUCCESS:
      return {
        items: [],
        meta: { error: '', status: UPLOAD_STATUS_COMPLETED, loading: false, elapsed: 0 },
        receivers: state.receivers,
        totalItems: 0,
        socialUploadStatus: 'completed',
        isSocialUpload: false,
        handedOver: handOver(state),
      };
    case types.UPLOAD_ITEMS_ERROR:
      return {
        items: [],
        meta: { ...state.meta, status: UPLOAD_STATUS_ERROR, loading: false, error: action.payload.error },
        receivers: state.receivers,
        totalItems: state.totalItems,
        handedOver: handOver(state),
      };
    case types.UPLOAD_ALL_CANCELLED:
      return { ...initialState, handedOver: handOver(state) };
    case types.GET_PLAYLIST_CONTENT_SUCCESS: {
      const { playlist, playlistId } = action.payload;
      return playlist?.slides?.length ? arrive(state, playlistId) : state;
    }
    case types.UPLOAD_RESET_DEFAULT:
    case types.LOGOUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
}
