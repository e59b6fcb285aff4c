import { type ReactElement, type ReactNode, useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { OptionWindow } from './OptionWindow';

interface OptionCardProps {
  rows: readonly ReactElement[];
  /** The row to have in view when the card opens. */
  chosenIndex: number;
  closeText: string;
  title?: string | undefined;
  header?: ReactNode;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A short list of options in the middle of the screen. */
export function OptionCard({ rows, chosenIndex, closeText, title, header, onClose, style }: OptionCardProps) {
  const list = useRef<ScrollView>(null);
  const firstChosen = useRef(chosenIndex);
  return (
    <OptionWindow title={title} shape="card" onClose={onClose} style={style}>
      {!!title && (
        <View style={styles.title}>
          <KitText textStyle="title2" color="textBlack" textAlign="center" accessibilityRole="header">
            {title}
          </KitText>
        </View>
      )}
      <ScrollView ref={list} keyboardShouldPersistTaps="handled" style={styles.list}>
        {header}
        {rows.map((row, index) => (
          <View
            key={row.key}
            onLayout={
              index === firstChosen.current
                ? ({ nativeEvent: { layout } }) =>
                    list.current?.scrollTo({ y: layout.y - 2 * layout.height, animated: false })
                : undefined
            }
          >
            {row}
          </View>
        ))}
      </ScrollView>
      <TouchableOpacity accessibilityRole="button" testID="closeModal" onPress={onClose} style={styles.close}>
        <KitText color="blue">{closeText}</KitText>
      </TouchableOpacity>
    </OptionWindow>
  );
}

const styles = StyleSheet.create({
  title: { padding: 16, borderBottomWidth: 1, borderBottomColor: color.mistBlue03 },
  list: { flexGrow: 0, flexShrink: 1 },
  close: {
    minHeight: 55,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: color.mistBlue03,
  },
});
