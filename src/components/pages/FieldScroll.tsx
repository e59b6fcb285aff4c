import { useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { focusedField } from '@/kit/forms/focusedField';

/** A button may reach up over the lower edge. */
const MARGIN = 32;

/** Scrolls a form. When the keyboard takes its room, the field that is being typed in stays in sight. */
export function FieldScroll(props: Omit<ScrollViewProps, 'onScroll'>) {
  const frame = useRef<View>(null);
  const list = useRef<ScrollView>(null);
  const offset = useRef(0);
  const lastHeight = useRef(0);

  function keepField({ nativeEvent: { layout } }: LayoutChangeEvent) {
    const isShorter = layout.height < lastHeight.current;
    lastHeight.current = layout.height;
    if (!isShorter) return;
    frame.current?.measureInWindow((_x, top, _width, height) =>
      focusedField()?.measureInWindow((_fieldX, fieldTop, _fieldWidth, fieldHeight) => {
        const hidden = fieldTop + fieldHeight + MARGIN - (top + height);
        if (hidden > 0) list.current?.scrollTo({ y: offset.current + hidden, animated: false });
      }),
    );
  }
  return (
    <View ref={frame} style={styles.frame} onLayout={keepField}>
      <ScrollView
        ref={list}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        {...props}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
