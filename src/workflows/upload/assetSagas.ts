import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'typed-redux-saga';
import { messageOf } from '@/api/failures';
import { Lumora } from '@/api/lumora';
import type { Action, ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { PickedAsset, PickerOptions } from '@/core/records/assetRecords';
import { UP_INTENT_EVENT, UP_INTENT_GIFTING } from '@/core/records/uploadRecords';
import i18n from '@/i18n/i18n';
import type { TextKey } from '@/i18n/textKeys';
import { frontNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { deviceInfo } from '@/platform/deviceInfo';
import { mediaPicker } from '@/platform/mediaPicker';
import { systemAlert } from '@/platform/systemAlert';
import { featureConfig, network, optimizeUpload, uploadItems } from '@/state/account/userSelectors';
import { getUserFeatureVideo } from '@/state/upload/userFeatureVideo';
import { latest } from '../binding';
import { rejectCallback, resolveCallback } from '../sagaCallbacks';
import { pickOptions } from './pickOptions';
import { readPicks, requireSpace, withTrimWindows } from './pickResult';
import { dispatchLater } from './uploaderFactory';

const GIFT_OR_EVENT_VIDEO_LENGTH = 60;

const hideLoading: Action = { type: types.HIDE_LOADING };
const forgetFormer: Action = { type: types.CLEAR_SELECTED_ASSETS };

/** What follows a failed pick of each kind. */
function libraryFailure(error: unknown): Action[] {
  const text = messageOf(error) ?? '';
  if (!text || /cancel/i.test(text)) return [{ type: types.GET_ASSETS_CANCELLED }, hideLoading];
  return [
    { type: types.SHOW_TOAST_ERROR, payload: { text } },
    { type: types.GET_ASSETS_ERROR, payload: { error: text } },
    hideLoading,
  ];
}
const cameraFailure = (): Action[] => [{ type: types.GET_CAMERA_ASSETS_CANCELLED }, hideLoading];

/** Only one job runs at a time; the user can look how far it is. */
function* isUploadRunning() {
  const queue = yield* select(uploadItems);
  if (queue.length === 0) return false;
  analytics.logEvent('show_upload_progress_dialogue');
  yield* put({ type: types.SHOW_UPLOAD_PROGRESS_DIALOGUE });
  const close = () => dispatchLater({ type: types.HIDE_UPLOAD_PROGRESS_DIALOGUE });
  const showMonitor = () => {
    close();
    frontNavigation.navigate('UploadingMonitor');
  };
  systemAlert.alert(
    i18n.t('contents.alertTitleUploadInProgress'),
    i18n.t('contents.alertMsgUploadInProgress'),
    [
      { text: i18n.t('common.ok'), style: 'cancel', onPress: close },
      { text: i18n.t('common.viewProgress'), onPress: showMonitor },
    ],
  );
  return true;
}

interface PickKind {
  action: ActionOf<'GET_ASSETS'> | ActionOf<'GET_CAMERA_ASSETS'>;
  freeBytes: number;
  maxVideoLength: number;
  /** For more of what is there; else the picks take its place, as they belong to another task. */
  isAddition?: boolean;
  succeeded: (assets: PickedAsset[]) => Action;
}

/** Runs when the user has chosen, perhaps long after the workflow has ended. */
const takePicks =
  ({ action, freeBytes, maxVideoLength, isAddition, succeeded }: PickKind) =>
  (picks: PickedAsset[]) => {
    const { picked, notices } = readPicks(picks);
    notices.forEach(dispatchLater);
    requireSpace(picked, freeBytes);
    if (picked.length === 0) return;
    analytics.logEvent('select_photos_from_phone', { count: picked.length });
    if (!isAddition) dispatchLater(forgetFormer);
    dispatchLater(succeeded(withTrimWindows(picked, maxVideoLength)));
    resolveCallback(action, picked);
  };

/** A picker that the user closes leaves no trace. */
const reportLater = (failure: (error: unknown) => Action[]) => (error: unknown) => {
  if (messageOf(error) !== 'cancel') failure(error).forEach(dispatchLater);
};

export function* getAssetsSaga(action: ActionOf<'GET_ASSETS'>): SagaIterator {
  try {
    const { isConnected } = yield* select(network);
    if (!(yield* isUploadRunning())) {
      const feature = getUserFeatureVideo(yield* select(featureConfig));
      const freeBytes = yield* call(deviceInfo.freeDiskSpace);
      const options = {
        ...pickOptions(action.payload.options, feature),
        limitedText: i18n.t('permission.limitedText'),
        limitedButtonText: i18n.t('permission.limitedButtonText'),
      };
      const { maxVideoLength } = options;
      const isAddition = action.payload.origin === 'preview';
      const succeeded = (assets: PickedAsset[]): Action => ({
        type: types.GET_ASSETS_SUCCESS,
        payload: { assets },
      });
      yield* call(
        Lumora.imagePicker.getAssets,
        options,
        isConnected,
        takePicks({ action, freeBytes, maxVideoLength, isAddition, succeeded }),
        reportLater(libraryFailure),
      );
    }
    yield* put(hideLoading);
  } catch (error) {
    for (const next of libraryFailure(error)) yield* put(next);
  }
}

/** Android's camera application takes either photos or videos; the answer asks for it anew. */
function askWhatToTake(action: ActionOf<'GET_CAMERA_ASSETS'>) {
  const choice = (tl: TextKey, mediaType: PickerOptions['mediaType']) => ({
    tl,
    testID: `camera-${mediaType}`,
    onPress(close: () => void) {
      close();
      const options = { ...action.payload.options, mediaType };
      dispatchLater({ ...action, payload: { ...action.payload, options } });
    },
  });
  frontNavigation.navigate('BottomSheet', {
    buttons: [choice('common.takeAPhoto', 'photo'), choice('common.recordAVideo', 'video')],
  });
}

function* getCameraAsset(action: ActionOf<'GET_CAMERA_ASSETS'>): SagaIterator {
  const { mediaType = 'mixed' } = action.payload.options ?? {};
  if (mediaType === 'mixed' && !mediaPicker.hasOneCamera) return askWhatToTake(action);
  try {
    const { isConnected } = yield* select(network);
    if (!(yield* isUploadRunning())) {
      const feature = getUserFeatureVideo(yield* select(featureConfig));
      const freeBytes = yield* call(deviceInfo.freeDiskSpace);
      const options = pickOptions(action.payload.options, feature, [UP_INTENT_GIFTING]);
      const { maxVideoLength } = options;
      // A single one, as for a profile picture, does not go through the preview.
      const isTaken = options.multiple !== false;
      const succeeded = (assets: PickedAsset[]): Action => ({
        type: types.GET_CAMERA_ASSETS_SUCCESS,
        payload: { assets: assets.map(asset => ({ ...asset, isTaken })) },
      });
      yield* call(
        Lumora.imagePicker.getCameraAsset,
        options,
        isConnected,
        takePicks({ action, freeBytes, maxVideoLength, succeeded }),
        reportLater(cameraFailure),
      );
    }
    yield* put(hideLoading);
  } catch {
    for (const next of cameraFailure()) yield* put(next);
  }
}

function* getSocialAssets(action: ActionOf<'GET_SOCIAL_ASSETS'>): SagaIterator {
  try {
    const { isConnected } = yield* select(network);
    if (!(yield* isUploadRunning())) {
      const assets = yield* call(Lumora.imagePicker.getSocialAssets, action.payload.items, isConnected);
      if (assets.length > 0) {
        analytics.logEvent('select_photos_from_google', { count: assets.length });
        yield* put(forgetFormer);
        yield* put({ type: types.GET_ASSETS_SUCCESS, payload: { assets } });
        resolveCallback(action);
      }
    }
    yield* put(hideLoading);
  } catch (error) {
    for (const next of libraryFailure(error)) yield* put(next);
  }
}

export function* exportAssets(action: ActionOf<'EXPORT_ASSETS'>): SagaIterator {
  try {
    const { items, intent } = action.payload;
    const { isConnected } = yield* select(network);
    const optimize = yield* select(optimizeUpload);
    const { videoLength } = getUserFeatureVideo(yield* select(featureConfig));
    if (!items) throw new Error('items is can not be null');
    const isEvent = intent === UP_INTENT_EVENT;
    const maxVideoLength = isEvent || intent === UP_INTENT_GIFTING ? GIFT_OR_EVENT_VIDEO_LENGTH : videoLength;
    const exportedAssets = yield* call(
      Lumora.imagePicker.exportAssets,
      items,
      optimize,
      isConnected,
      maxVideoLength,
      isEvent,
    );
    yield* put({ type: types.EXPORT_ASSETS_SUCCESS, payload: { exportedAssets } });
    resolveCallback(action, { exportedAssets });
  } catch (error) {
    rejectCallback(action, { error });
    yield* put({ type: types.EXPORT_ASSETS_ERROR, payload: { error } });
  }
}

function* cancelExporting(): SagaIterator {
  try {
    yield* call(Lumora.imagePicker.cancelExporting);
    yield* put({ type: types.EXPORT_ASSETS_ERROR, payload: { error: 'export cancelled' } });
  } catch (error) {
    yield* put({ type: types.EXPORT_ASSETS_ERROR, payload: { error } });
  }
}

export const assetBindings = [
  latest('GET_ASSETS', getAssetsSaga),
  latest('GET_CAMERA_ASSETS', getCameraAsset),
  latest('GET_SOCIAL_ASSETS', getSocialAssets),
  latest('EXPORT_ASSETS', exportAssets),
  latest('CANCEL_EXPORT_ASSETS', cancelExporting),
];
