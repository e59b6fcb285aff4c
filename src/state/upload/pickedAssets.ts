import type { EditedSource, PickedAsset, TrimWindow } from '@/core/records/assetRecords';
import { isVideoType } from '@/platform/mediaPicker/selectionLimits';
import { isAndroid } from '@/platform/os';
import type { AssetsState } from './assetsSlice';

const done = { loading: false, error: '' };
const settled = (state: AssetsState) => ({ ...state.meta, ...done });

const bare = (uri: string) => uri.replace(/[.,\\/#!$%^&*;:{}=\-_`~()]/g, '');

const changeAsset = (
  state: AssetsState,
  key: string,
  change: (asset: PickedAsset) => PickedAsset,
): PickedAsset[] => state.assets.map(asset => (asset.key === key ? change(asset) : asset));

/** Adds new picks behind the present ones; what is already there stays as it is. */
export function processSelectedAssets(state: AssetsState, picks: PickedAsset[]): AssetsState {
  const present = new Set(state.assets.map(({ uri }) => uri));
  // On Android an edited item has a new URL and is found by its former one.
  const former = new Set(isAndroid ? state.assets.map(({ baseUri }) => baseUri) : []);
  const now = Date.now();
  const added: PickedAsset[] = [];
  for (const pick of picks) {
    const { uri, fullFilePath } = pick;
    if (present.has(uri) || former.has(uri)) continue;
    present.add(uri);
    const fileName = pick.fileName || fullFilePath?.split(/[/\\]/).pop() || bare(uri);
    added.push({ ...pick, key: `${now}_${bare(uri)}`, fileName, meta: done });
  }
  return { ...state, assets: [...state.assets, ...added], meta: settled(state) };
}

export function assignCaption(
  state: AssetsState,
  { key, caption }: { key: string; caption: string },
): AssetsState {
  return {
    ...state,
    assets: changeAsset(state, key, asset => ({ ...asset, caption, meta: done })),
    meta: settled(state),
  };
}

export function trimeVideoLength(state: AssetsState, window: TrimWindow): AssetsState {
  const { key, startTime, endTime } = window;
  const trim = (asset: PickedAsset) => ({
    ...asset,
    startTime,
    endTime,
    // Whoever only looks at a chosen window keeps it.
    isVideoTrimmed: asset.isVideoTrimmed || window.isVideoTrimmed,
    meta: done,
  });
  return { ...state, assets: changeAsset(state, key, trim), meta: settled(state) };
}

/** The longest window from the present start; one that the user chose stays while it fits. */
export function updateAllVideoLength(state: AssetsState, maxLength: number): AssetsState {
  const assets = state.assets.map(asset => {
    const { startTime = 0, endTime, duration = 0, isVideoTrimmed } = asset;
    if (!endTime || (isVideoTrimmed && endTime - startTime <= maxLength)) return asset;
    // A fraction of a second over the limit is no reason to cut.
    const fits = Math.trunc(duration - startTime) <= maxLength;
    return { ...asset, endTime: fits ? duration : startTime + maxLength };
  });
  return { ...state, assets };
}

/** iOS: the URL and the file from before the first edit stay known. */
export function addEditedAsset(state: AssetsState, source: EditedSource): AssetsState {
  const { key, phAsset, imglyPath, mediaType, duration } = source;
  const edit = (asset: PickedAsset): PickedAsset => ({
    ...asset,
    rawURI: asset.edited ? asset.rawURI : asset.uri,
    uri: phAsset,
    edited: true,
    ...(mediaType === 'video' && {
      rawVideoFullFilePath: asset.edited ? asset.rawVideoFullFilePath : asset.videoFullFilePath,
      videoFullFilePath: imglyPath,
      duration: duration ?? asset.duration,
    }),
  });
  return { ...state, assets: changeAsset(state, key, edit) };
}

const SHORT_VIDEO = 15;

function windowOf(asset: PickedAsset, source: Partial<PickedAsset>) {
  const { duration = Number.POSITIVE_INFINITY, startTime = 0, endTime = 0 } = source;
  if (asset.type !== 'video/mp4' || duration >= SHORT_VIDEO) return {};
  const isNarrower = (asset.startTime ?? 0) > startTime || (asset.endTime ?? 0) < endTime;
  return isNarrower ? { duration } : { duration, startTime, endTime };
}

/** Android: the editor's output replaces the source of the item. */
export function updateAssetSource(
  state: AssetsState,
  source: Partial<PickedAsset> & { key: string },
): AssetsState {
  const { caption, fileName, fileSize, fullFilePath, height, mime, type, uri, width } = source;
  const replace = (asset: PickedAsset): PickedAsset => ({
    ...asset,
    caption,
    fileName,
    fileSize,
    fullFilePath,
    height,
    mime,
    type,
    uri: uri ?? asset.uri,
    width,
    baseUri: asset.uri,
    meta: done,
    ...(isVideoType(asset.type) && { duration: source.duration ?? asset.duration }),
    ...windowOf(asset, source),
  });
  return { ...state, assets: changeAsset(state, source.key, replace) };
}
