/*
 * Lays out the top row of the friends sheet: cancel, a title and add. It holds no state and
 * decides nothing itself; the sheet passes in the handlers and says whether adding is possible.
 */
import { StyleSheet, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';

export interface FriendsSheetBarProps {
  selectedCount: number;
  /**
   * False while nobody is ticked or a request is running.
   */
  canAdd: boolean;
  onCancel: () => void;
  onAdd: () => void;
}

/**
 * `canAdd` both disables the add button and greys its text, so the two cannot disagree. The title
 * takes the width that is left and stays on one line, so a long translation is cut before it
 * pushes the buttons out.
 */
export function FriendsSheetBar({ canAdd, onCancel, onAdd }: FriendsSheetBarProps) {
  return (
    <View style={styles.bar}>
      <GuardedButton onPress={onCancel} style={styles.button}>
        <NText tl="common.cancel" color="teal700" />
      </GuardedButton>
      <NText
        role="heading"
        tl="friends.Friends"
        typeScale="heading4Lg"
        numberOfLines={1}
        style={styles.title}
      />
      <GuardedButton
        disabled={!canAdd}
        checkConnection
        throttleTime={800}
        onPress={onAdd}
        style={styles.button}
      >
        <NText tl="common.add" color={canAdd ? 'teal700' : 'grey02'} />
      </GuardedButton>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 70, flexDirection: 'row', alignItems: 'center' },
  button: { minHeight: 44, paddingHorizontal: 16, justifyContent: 'center' },
  title: { flex: 1, marginLeft: 8 },
});
