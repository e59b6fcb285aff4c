/*
 * Shows the permanent-delete button at the bottom of an album in select mode, with the count taken
 * from the selection context. It must be rendered inside that context, and the deletion itself is
 * left to `onPress`.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { useSelection } from '@/components/contentList/selectContext';
import { useTranslate } from '@/i18n/useTranslate';
import { ButtonGroup } from '@/kit/display/ButtonGroup';
import { selectIsConnected, selectIsUploading } from '@/state/selectors';

/** Says how many pictures are chosen. */
export function AlbumDeleteButton({ onPress }: { onPress: () => void }) {
  const t = useTranslate();
  // Selecting just the number spares a render when the selection changes but its size does not.
  const count = useSelection(({ selectedContents }) => Object.keys(selectedContents).length);
  const isConnected = useSelector(selectIsConnected);
  const isUploading = useSelector(selectIsUploading);
  const text = t('common.permanentDelete');
  return (
    <ButtonGroup position="bottom" style={styles.bottom}>
      <ButtonCTA
        type="extended-fab"
        size="large"
        destructive
        testID="btnPermanentDelete"
        text={count > 0 ? `${text} (${count})` : text}
        disabled={!isConnected || isUploading}
        onPress={() => count > 0 && onPress()}
      />
    </ButtonGroup>
  );
}

const styles = StyleSheet.create({ bottom: { position: 'absolute', left: 0, right: 0, bottom: 0 } });
