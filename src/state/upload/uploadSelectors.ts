import { createSelector } from 'reselect';
import type { UploadItem } from '@/core/records/uploadRecords';
import type { RootState } from '../rootState';

const noItems: UploadItem[] = [];

export const selectUploadIntent = (state: RootState) => state.assets.meta?.intent;
export const selectUploadItems = (state: RootState) => state.upload.items ?? noItems;
/** The files that have a result, in the order of the job. */
export const selectUploadItemsCount = createSelector([selectUploadItems], items =>
  items.filter(item => item.meta?.progress === 1),
);
export const selectIsUploading = (state: RootState) =>
  state.upload.items.length > 0 && state.upload.meta.loading;

/** How far the upload into one playlist is; "processing" when the service has the files and does not list them yet. */
export function selectUploadStage(state: RootState, playlistId: number) {
  const { playlistIds, items, meta, handedOver } = state.upload;
  if (Number(playlistIds?.[0]) === playlistId && items.length > 0)
    return meta.loading ? 'uploading' : 'queued';
  return handedOver?.playlistIds.some(id => Number(id) === playlistId) ? 'processing' : 'idle';
}
