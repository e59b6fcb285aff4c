import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/i18n/useTranslate';
import { Text } from '@/kit/text/Text';
import { TextInput } from '@/kit/text/TextInput';
import { color } from '@/kit/theme/colorPalette';
import { FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import { CODE_LENGTH } from './codeEntry';

interface TFCodeProps {
  ref: Ref<TextInput>;
  index: number;
  character: string;
  isFocused: boolean;
  onFocus: () => void;
  onType: (text: string) => void;
  onErase: () => void;
}

/** One box of the gift code. Its input lies over it unseen and stays empty, so that any key replaces the character. */
export function TFCode({ ref, index, character, isFocused, onFocus, onType, onErase }: TFCodeProps) {
  const t = useTranslate();
  return (
    <View style={[styles.box, isFocused && styles.focused]}>
      <Text aria-hidden allowFontScaling={false} style={styles.character}>
        {character}
      </Text>
      <TextInput
        ref={ref}
        testID={`tiGiftCode${index}`}
        accessibilityLabel={`${t('gifting.giftCode')} ${index + 1}/${CODE_LENGTH} ${character}`.trim()}
        value=""
        autoFocus={index === 0}
        autoComplete="off"
        autoCapitalize="characters"
        autoCorrect={false}
        caretHidden
        contextMenuHidden
        keyboardType={index < 3 ? 'default' : 'numbers-and-punctuation'}
        returnKeyType={index < CODE_LENGTH - 1 ? 'next' : 'done'}
        enablesReturnKeyAutomatically
        blurOnSubmit={false}
        onFocus={onFocus}
        onChangeText={onType}
        onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Backspace' && onErase()}
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    borderWidth: 1,
    borderColor: color.mistBlue03,
    backgroundColor: color.mistBlue01,
  },
  focused: { borderColor: color.blue },
  character: { fontFamily: FONT_FAMILY_BODY_BOLD, fontSize: 24, color: color.grey900 },
  // An iPhone passes no touch to a view that is fully transparent.
  input: { ...StyleSheet.absoluteFill, width: '100%', fontSize: 16, opacity: 0.02, color: 'transparent' },
});
