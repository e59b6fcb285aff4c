import type { PickedAsset, PickerOptions } from '@/core/records/assetRecords';
import { defaultPickerOptions } from '@/i18n/defaultPickerOptions';
import { pickerLimits } from '@/screens/upload/shared/pickerLimits';

/** The picker with what is there already; `remaining` is the room in the playlist that the items are for. */
export const addMoreOptions = (assets: PickedAsset[], remaining?: number): PickerOptions => ({
  ...defaultPickerOptions(),
  // The picker knows an edited item by its former URL.
  assets: assets.flatMap(({ uri, baseUri = uri, rawURI = uri }) => [uri, baseUri, rawURI]),
  ...(remaining !== undefined && { maxItems: remaining, ...pickerLimits(remaining) }),
});
