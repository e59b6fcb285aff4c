/*
 * Lays out a pressable row of a picture, two lines of text and a round mark. It holds no state:
 * `checked` sets the accessibility state and the look of the mark together, and a press only calls
 * `onPress`, so the mark stays as it is until the parent renders with a new `checked`. The rows
 * for friends and playlists fill in the picture and the texts and pass their look through.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';
import { type ColorValueOrName, color } from '@/kit/theme/colorPalette';
import type { TextStyleName } from '@/kit/theme/textStyles';

/**
 * Whatever is left out falls back to 'body' in 'mistBlue05' for the first line and 'footnote' in
 * 'grey03' for the second.
 */
export interface CheckboxRowLook {
  textStyle?: TextStyleName | undefined;
  subTextStyle?: TextStyleName | undefined;
  textColor?: ColorValueOrName | undefined;
  subTextColor?: ColorValueOrName | undefined;
}

interface CheckboxRowProps extends CheckboxRowLook {
  /** The picture at the start of the row. */
  picture: ReactNode;
  text: string;
  subText: string;
  /** Markers after the second line. */
  markers?: ReactNode;
  checked: boolean;
  /**
   * Blocks the press and lays a half-transparent white veil over the row; the veil is rendered
   * last so that it covers the picture, the texts and the mark.
   */
  disabled?: boolean | undefined;
  testID: string;
  onPress: () => void;
}

/** A picture, two lines and a round mark; the screen keeps the choice and hands it back as `checked`. */
export function CheckboxRow(props: CheckboxRowProps) {
  const { picture, text, subText, markers, checked, disabled = false, testID, onPress } = props;
  // The label is put together from the two texts alone, so what `markers` show is not part of it.
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      accessibilityLabel={`${text}, ${subText}`}
      aria-checked={checked}
      disabled={disabled}
      testID={testID}
      onPress={onPress}
      style={styles.row}
    >
      <View style={styles.picture}>{picture}</View>
      <View style={styles.texts}>
        <KitText
          textStyle={props.textStyle ?? 'body'}
          color={props.textColor ?? 'mistBlue05'}
          numberOfLines={1}
        >
          {text}
        </KitText>
        <View style={styles.line}>
          <KitText
            textStyle={props.subTextStyle ?? 'footnote'}
            color={props.subTextColor ?? 'grey03'}
            numberOfLines={1}
            style={styles.subText}
          >
            {subText}
          </KitText>
          {markers}
        </View>
      </View>
      <LumoraIcon
        name={checked ? 'checkbox-circle-on' : 'checkbox-circle-off'}
        testID={checked ? 'CheckboxCircleOn' : 'CheckboxCircleOff'}
        color={checked ? 'blue' : 'grey02'}
      />
      {disabled && <View style={styles.veil} />}
    </TouchableOpacity>
  );
}

/**
 * `texts` takes the free width and so pushes the mark to the end of the row. `subText` may shrink,
 * so a long second line is cut off and the markers after it keep their place.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 80,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 18,
    paddingRight: 16,
    backgroundColor: color.white,
  },
  // One width for faces and album covers, which stand in the same list.
  picture: { width: 63 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  subText: { flexShrink: 1 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
});
