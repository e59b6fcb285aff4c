/*
 * Lets the user type the current text of useTexts, start another one or delete the selected one.
 * The field keeps no text itself: each change goes to texts.write, which edits the selected text
 * or adds a new one, and comes back through texts.current. Both chips work only while a text on
 * the photo is selected.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/i18n/useTranslate';
import { TextInput } from '@/kit/text/TextInput';
import { color } from '@/kit/theme/colorPalette';
import { FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import { EditorChip } from '../EditorChip';
import type { Texts } from './useTexts';

/**
 * Only the field enforces this; texts.write takes a text of any length.
 */
const LONGEST_TEXT = 60;

/** Stands above the photo, where no keyboard covers it. */
export function LabelField({ texts }: { texts: Texts }) {
  const t = useTranslate();
  const field = useRef<TextInput>(null);
  // Adds nothing to the photo yet: texts.add just clears the selection, which empties the field,
  // and the first letter typed then creates the text.
  function add() {
    texts.add();
    field.current?.focus();
  }
  return (
    <View style={styles.row}>
      <TextInput
        ref={field}
        accessibilityLabel={t('imgly.text')}
        placeholder={t('imgly.yourText')}
        placeholderTextColor={color.grayLight}
        value={texts.current.text}
        onChangeText={texts.write}
        autoFocus={!texts.isOnPhoto}
        maxLength={LONGEST_TEXT}
        returnKeyType="done"
        keyboardAppearance="dark"
        testID="labelText"
        style={styles.field}
      />
      <EditorChip icon="plus" label={t('imgly.addText')} disabled={!texts.isOnPhoto} onPress={add} />
      <EditorChip
        icon="trash"
        label={t('common.delete')}
        disabled={!texts.isOnPhoto}
        onPress={texts.remove}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingTop: 8 },
  field: {
    flex: 1,
    minWidth: 0,
    height: 44,
    paddingHorizontal: 16,
    borderRadius: 22,
    fontFamily: FONT_FAMILY_BODY_BOLD,
    fontSize: 16,
    color: color.white,
    backgroundColor: color.grayDarker,
  },
});
