import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextInputProps, View, type ViewStyle } from 'react-native';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { setTestID } from '@/kit/testIdentifier';
import { TextInput } from '@/kit/text/TextInput';
import { color } from '@/kit/theme/colorPalette';
import { textStyles } from '@/kit/theme/textStyles';
import { fieldSurface } from './fieldSurface';
import { PasswordEye } from './PasswordEye';

export interface KitTextInputProps extends Omit<TextInputProps, 'style'> {
  /** Styles the box, not the text in it. */
  style?: StyleProp<ViewStyle>;
  /** A decoration at the end of the box; a password field has its eye there. */
  icon?: GlyphName | '' | undefined;
  getTextInputRef?: ((input: TextInput | null) => void) | undefined;
  mobileLegibilityDisabled?: boolean | undefined;
  fontSize?: number | undefined;
}

/** A text field in a box, of one or several lines. */
export function KitTextInput(props: KitTextInputProps) {
  const {
    style,
    icon,
    testID = '',
    getTextInputRef,
    mobileLegibilityDisabled = false,
    fontSize,
    ...rest
  } = props;
  const { secureTextEntry = false, multiline = false } = props;
  const [isMasked, setIsMasked] = useState(secureTextEntry);
  const { fontFamily, letterSpacing, ...font } = textStyles[mobileLegibilityDisabled ? 'body' : 'headline'];
  return (
    <View style={[styles.box, style]}>
      <TextInput
        {...setTestID(`ti${testID}`)}
        accessibilityLabel={rest.placeholder}
        {...rest}
        ref={getTextInputRef}
        underlineColorAndroid="transparent"
        placeholderTextColor={color.mistBlue04}
        secureTextEntry={isMasked}
        style={[
          fieldSurface,
          styles.text,
          { fontFamily, fontSize: fontSize ?? font.fontSize, letterSpacing },
          multiline && styles.multiline,
        ]}
      />
      {secureTextEntry ? (
        <PasswordEye isMasked={isMasked} size={16} onToggle={() => setIsMasked(!isMasked)} />
      ) : icon ? (
        <LumoraIcon name={icon} testID={testID} size={16} color="mistBlue04" style={styles.icon} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // Not a fixed height: the system may enlarge the text.
  box: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: color.mistBlue03,
    borderRadius: 4,
    backgroundColor: color.white,
  },
  text: { flex: 1, minWidth: 0, alignSelf: 'stretch', paddingHorizontal: 14, color: color.black },
  multiline: { paddingVertical: 7, textAlignVertical: 'top' },
  icon: { marginHorizontal: 14 },
});
