import { pickerLimits } from '@/components/upload/pickerLimits';
import type { PickedAsset, PickerOptions } from '@/core/records/assetRecords';
import { defaultPickerOptions } from '@/i18n/defaultPickerOptions';

/** The picker with what is there already; `remaining` is the room in the playlist that the items are for. */
export const addMoreOptions = (assets: PickedAsset[], remaining?: number): PickerOptions => ({
  ...defaultPickerOptions(),
  assets: assets.map(({ uri }) => uri),
  ...(remaining !== undefined && { maxItems: remaining, ...pickerLimits(remaining) }),
});
