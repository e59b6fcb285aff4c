import type { PickedAsset, PickerOptions } from '@/core/records/assetRecords';
import { defaultPickerOptions } from '@/i18n/defaultPickerOptions';
import i18n from '@/i18n/i18n';
import { frontNavigation } from '@/navigation/navigation';
import { config } from '@/platform/appConfig';
import { mediaPicker } from '@/platform/mediaPicker';
import {
  type ExportOptions,
  PHOTO_LIBRARY_PERMISSIONS_NOT_GRANTED,
  PICK_NOT_READABLE,
} from '@/platform/mediaPicker/types';
import { isIOS } from '@/platform/os';
import { permissions } from '@/platform/permissions';
import { messageOf, wrapped } from './failures';

const permissionDenied = () => ({
  title: i18n.t('contents.shareOnLumora'),
  text: i18n.t('contents.allowLumoraToAccessYourCameraRoll'),
  reTryTitle: i18n.t('contents.enableLibraryAccess'),
  okTitle: i18n.t('common.cancel'),
});

function requireConnection(isConnected: boolean) {
  if (!isConnected) throw new Error(i18n.t('common.noInternetConnection'));
}

/** Refused access counts as a cancelled pick; on iOS a dialogue leads to the system settings. */
function readPickerFailure(failure: unknown) {
  const message = messageOf(failure);
  if (message === PICK_NOT_READABLE) return new Error(i18n.t('contents.couldNotProcessItem'));
  if (!message?.includes(PHOTO_LIBRARY_PERMISSIONS_NOT_GRANTED)) return failure;
  if (isIOS) {
    frontNavigation.navigate('CameraRollPermissionDialog', {
      onEnableAccess: () => permissions.openSettings(),
    });
  }
  return new Error('cancel');
}

type OnPicked = (picked: PickedAsset[]) => void;
type OnFailed = (failure: unknown) => void;

/** Opens the picker and returns; the user's choice, or what went wrong, comes whenever it comes. */
function open(
  launch: typeof mediaPicker.launchImageLibrary,
  options: PickerOptions | undefined,
  onPicked: OnPicked,
  onFailed: OnFailed,
) {
  const pickerOptions = options ?? {
    ...defaultPickerOptions(),
    allowsMultipleSelection: '1',
    maxItems: config.defaultMaxItems,
  };
  launch({ pickerOptions, permissionDenied: permissionDenied() })
    .then(onPicked)
    .catch(failure => onFailed(readPickerFailure(failure)));
}

function exportOptions(
  items: PickedAsset[],
  optimize: boolean,
  maxVideoLength: number,
  forEvent: boolean,
): ExportOptions {
  const { coverImageFileSizeLimit, fileSizeLimit, widthLimit, heightLimit } = config;
  const coverSize = 1200;
  return {
    assets: items.map(({ uri }) => uri.replace('ph://', '')),
    itemOptions: items.map(item => ({ ...item, caption: item.caption ?? '' })),
    maxVideoLength,
    fileSizeLimit,
    widthLimit,
    heightLimit,
    quality: 100,
    ...(optimize && { maxWidth: config.maxWidthOptimize, maxHeight: config.maxHeightOptimize, quality: 90 }),
    ...(forEvent && {
      quality: 100,
      maxWidth: coverSize,
      maxHeight: coverSize,
      widthLimit: coverSize,
      heightLimit: coverSize,
      fileSizeLimit: coverImageFileSizeLimit,
    }),
  };
}

/** Talks to the phone's media picker, not to the service. */
export const imagePickerMember = {
  getAssets: async (
    options: PickerOptions | undefined,
    isConnected: boolean,
    onPicked: OnPicked,
    onFailed: OnFailed,
  ) => {
    requireConnection(isConnected);
    open(mediaPicker.launchImageLibrary, options, onPicked, onFailed);
  },
  getCameraAsset: async (
    options: PickerOptions | undefined,
    isConnected: boolean,
    onPicked: OnPicked,
    onFailed: OnFailed,
  ) => {
    requireConnection(isConnected);
    open(isIOS ? mediaPicker.launchCameraIOS : mediaPicker.launchCamera, options, onPicked, onFailed);
  },
  getSocialAssets: async (items: PickedAsset[], isConnected: boolean) => {
    requireConnection(isConnected);
    return items;
  },
  exportAssets: async (
    items: PickedAsset[],
    optimize: boolean,
    isConnected: boolean,
    maxVideoLength: number,
    forEvent = false,
  ) => {
    requireConnection(isConnected);
    const request = { exportOptions: exportOptions(items, optimize, maxVideoLength, forEvent) };
    return mediaPicker.exportAssets(request).catch(wrapped);
  },
  cancelExporting: () => mediaPicker.cancel({}).catch(wrapped),
};
