/*
 * Supplies the two controls of select mode: one that toggles between everything and nothing, and
 * one that leads to the removal. Both follow the selection shared through `SelectContext`, each
 * reducing it to the boolean or number that it shows. Neither changes the selection: toggling is
 * left to the caller's `onPress`, and removing to a dialog that receives the selection.
 */
import { useContext } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { SelectContext, type Selection, useSelection } from '@/components/contentList/selectContext';
import { NText } from '@/components/text/NText';
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { ButtonGroup } from '@/kit/display/ButtonGroup';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { selectIsConnected, selectIsUploading } from '@/state/selectors';
import { isEverythingSelected, selectedCount } from './selectedCount';

/**
 * Only the label is decided here, from the selection and the total; `onPress` has to choose the
 * matching action by itself.
 */
export function ToggleSelectAllButton({ count, onPress }: { count: number; onPress: () => void }) {
  const isAll = useSelection(selection => isEverythingSelected(selection, count));
  return (
    <Pressable
      accessibilityRole="button"
      testID="btnSelectAll"
      hitSlop={25}
      onPress={onPress}
      style={styles.overTitle}
    >
      <NText
        tl={isAll ? 'common.unselectAll' : 'common.selectAll'}
        color="teal700"
        allowFontScaling={false}
      />
    </Pressable>
  );
}

interface RemoveButtonProps {
  playlistId: number;
  count: number;
  /** Some items are not loaded; "all" can be removed only when they are. */
  hasMore: boolean;
  /**
   * Handed to the dialog as `onSuccess` and not called by the button, so opening the dialog leaves
   * select mode as it is.
   */
  resetMode: () => void;
}

/** Says how many items are chosen and asks how to remove them. */
export function RemovePlaylistContentButton({ playlistId, count, hasMore, resetMode }: RemoveButtonProps) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  // The holder of the selection is needed besides the subscriptions below, because the press reads
  // its `value` at that moment and passes the whole selection to the dialog, not just the derived
  // number.
  const state = useContext(SelectContext);
  const chosen = useSelection(selection => selectedCount(selection, count));
  // Concerns "all" alone: single items can be removed while more are still to be loaded, but "all"
  // would include items that the list does not have yet.
  const isIncomplete = useSelection(({ selectAll }) => selectAll && hasMore);
  const isConnected = useSelector(selectIsConnected);
  const isUploading = useSelector(selectIsUploading);
  // With 3 items chosen the label ends in "(3)"; with none the number is left out. Lost
  // connection, a running upload or an incomplete "all" each disable the button on their own.
  return (
    <ButtonGroup position="bottom" style={styles.bottom}>
      <ButtonCTA
        type="extended-fab"
        size="large"
        destructive
        testID="btnRemove"
        text={chosen > 0 ? `${t('common.remove')} (${chosen})` : t('common.remove')}
        disabled={!isConnected || isUploading || isIncomplete}
        onPress={() =>
          navigation.navigate('PlaylistRemoveContentDialog', {
            playlistId,
            ...(state.value as Selection<PlaylistSlide>),
            onSuccess: resetMode,
          })
        }
      />
    </ButtonGroup>
  );
}

const styles = StyleSheet.create({
  // A long title that has risen into the bar passes beneath it.
  overTitle: { height: 44, justifyContent: 'center', paddingLeft: 8, backgroundColor: color.white },
  bottom: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
