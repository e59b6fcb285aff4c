/*
 * Draws one pressable entry of a header: a throttled touchable around a row of icon, label and
 * custom content. The touchable takes the remaining props, while the inner view carries the look.
 * `transparent` switches colours, icon size, backdrop and text shadow together, so that the entry
 * can lie over a picture.
 */
import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { throttleWrapper } from '@/kit/press/pressGuards';
import { setTestID } from '@/kit/testIdentifier';
import { KitText } from '@/kit/text/KitText';
import type { ColorName } from '@/kit/theme/colorPalette';

export interface HeaderButtonRecord extends Omit<TouchableOpacityProps, 'onPress' | 'style' | 'testID'> {
  /**
   * An empty string counts as no icon, the same as leaving it out.
   */
  icon?: GlyphName | '';
  text?: string;
  /**
   * Colours icon and label alike, but gives way to white while the button is transparent.
   */
  textColor?: ColorName;
  bold?: boolean;
  /** Rendered after icon and label. */
  custom?: () => ReactNode;
  buttonStyles?: StyleProp<TextStyle>;
  numberOfLines?: number;
  buttonContainerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/**
 * Made once for the module: a wrapper made during rendering would be a new component type each
 * time, and React would remount the button.
 */
const ThrottledTouchable = throttleWrapper(TouchableOpacity);

/** One entry of the header's action areas; over a picture it stands out by itself. */
export function KitHeaderButton(props: HeaderButtonRecord & { transparent: boolean }) {
  // `disabled` stays in `rest`: it goes on to the touchable and also dims the content.
  const {
    icon = '',
    text = '',
    textColor = 'mistBlue04',
    bold = false,
    transparent,
    custom,
    buttonStyles,
    numberOfLines = 2,
    buttonContainerStyle,
    ...rest
  } = props;
  // The order of the props matters: an `accessibilityLabel` in `rest` replaces the one taken from
  // `text`, whereas `style` comes last and stays fixed. The icon goes before the text in the test
  // ID: with icon '' and text 'Save' it is made from `navBtnSave`.
  return (
    <ThrottledTouchable
      accessibilityRole="button"
      {...setTestID(`navBtn${icon || text}`)}
      {...(text ? { accessibilityLabel: text } : {})}
      {...rest}
      style={styles.button}
    >
      <View
        style={[
          styles.content,
          transparent && !!icon && styles.backdrop,
          rest.disabled && styles.disabled,
          buttonContainerStyle,
        ]}
      >
        {icon !== '' && (
          <LumoraIcon
            name={icon}
            testID={icon}
            size={transparent ? 20 : 24}
            color={transparent ? 'white' : textColor}
          />
        )}
        {text !== '' && (
          <KitText
            textStyle={bold ? 'headline' : 'body'}
            color={transparent ? 'white' : textColor}
            numberOfLines={numberOfLines}
            textAlign="right"
            style={[styles.label, transparent && overPicture, buttonStyles]}
          >
            {text}
          </KitText>
        )}
        {custom?.()}
      </View>
    </ThrottledTouchable>
  );
}

/** Keeps white text readable on any picture. */
export const overPicture: TextStyle = {
  textShadowColor: 'rgba(0, 0, 0, 0.5)',
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 2,
};

const styles = StyleSheet.create({
  button: { height: 44, minWidth: 32, alignItems: 'center', justifyContent: 'center' },
  content: { flexDirection: 'row', alignItems: 'center' },
  backdrop: { padding: 4, borderRadius: 14, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  disabled: { opacity: 0.3 },
  label: { width: 64 },
});
