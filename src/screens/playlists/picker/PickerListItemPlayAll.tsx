/*
 * Draws the row that stands for all playlists at once. It passes `ALL_PLAYLISTS` both to the
 * callback and to the radio button, so the mark appears when the stored choice is that same value.
 */
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { LegacyTText } from '@/components/text/LegacyTText';
import { ALL_PLAYLISTS } from '@/core/frames/frameConstants';
import { pickerStyles } from './pickerStyles';
import { SelectRadioButton } from './SelectRadioButton';

/** Chooses all playlists of a frame, one after the other. */
export function PickerListItemPlayAll({ onPressItem }: { onPressItem?: (playlistId: number) => void }) {
  // `playAllRow` must come after `row`, as its height of 64 replaces the 84.
  return (
    <GuardedButton
      testID="pickAllPlaylists"
      onPress={() => onPressItem?.(ALL_PLAYLISTS)}
      style={[pickerStyles.row, pickerStyles.playAllRow]}
    >
      <SelectRadioButton playlistId={ALL_PLAYLISTS} />
      <LegacyTText tl="common.playAll" textStyle="body" color="blue" style={pickerStyles.thumbnail} />
    </GuardedButton>
  );
}
