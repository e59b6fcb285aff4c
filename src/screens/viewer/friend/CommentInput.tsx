/*
 * Draws the row under a comment thread: a text field that grows with its content and a round send
 * button beside it. It holds no text itself; each change goes up through onChangeText and comes
 * back as the text prop.
 */
import { StyleSheet, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useLargeText } from '@/components/shownState';
import { useTranslate } from '@/i18n/useTranslate';
import { fieldSurface } from '@/kit/forms/fieldSurface';
import { useGrowingField } from '@/kit/forms/useGrowingField';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { TextInput } from '@/kit/text/TextInput';
import { color } from '@/kit/theme/colorPalette';
import { FONT_FAMILY_BODY } from '@/platform/appConfig';

interface CommentInputProps {
  text: string;
  onChangeText: (text: string) => void;
  /**
   * Called on a press whatever the field holds, an empty text included, as the button is never
   * disabled here.
   */
  onSend: () => void;
  /**
   * A lower bound for the row only, so a field of several lines can still push it higher.
   */
  minHeight: number;
}

/**
 * Enforced by the field while the user types, not by a check on sending.
 */
const LONGEST_COMMENT = 159;

export function CommentInput({ text, onChangeText, onSend, minHeight }: CommentInputProps) {
  const t = useTranslate();
  const fontSize = useLargeText() ? 20 : 18;
  // Spread before the other props, so that the ones written out below win over any of the same
  // name.
  const growing = useGrowingField(text);
  return (
    <View style={[styles.row, { minHeight }]}>
      <View style={styles.box}>
        <TextInput
          {...growing}
          multiline
          value={text}
          onChangeText={onChangeText}
          maxLength={LONGEST_COMMENT}
          placeholder={t('common.saySomething')}
          placeholderTextColor={color.mistBlue05}
          accessibilityLabel={t('contents.comment')}
          underlineColorAndroid="transparent"
          disableFullscreenUI
          testID="tiComment"
          style={[fieldSurface, styles.field, { fontSize }]}
        />
      </View>
      <GuardedButton accessibilityLabel={t('common.send')} onPress={onSend} style={styles.send}>
        <LumoraIcon name="photo-send" size={22} color="white" testID="photoSend" />
      </GuardedButton>
    </View>
  );
}

/**
 * The field grows from 44 to 115 and scrolls inside beyond that. The radius of 22 is half of the
 * button's 44, which makes it a circle and matches the ends of a one-line field.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.mistBlue03,
  },
  box: { flex: 1, borderRadius: 22, backgroundColor: color.grey01 },
  field: {
    minHeight: 44,
    maxHeight: 115,
    paddingHorizontal: 16,
    paddingVertical: 8,
    fontFamily: FONT_FAMILY_BODY,
    color: color.black,
  },
  send: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.blue,
  },
});
