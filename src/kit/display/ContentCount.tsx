/*
 * Lays a list of counts out in one row, each as an optional icon followed by its text. A count
 * that can be pressed becomes a touchable, and the others add their pieces straight to the row. A
 * turning icon is handed to AnimatedIcon, a still one to LumoraIcon.
 */
import { Fragment } from 'react';
import { StyleSheet, TouchableOpacity, View, type ViewProps } from 'react-native';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';
import type { ColorValueOrName } from '@/kit/theme/colorPalette';
import { AnimatedIcon } from './AnimatedIcon';

export interface Count {
  /**
   * An empty string counts as no icon, just like leaving it out.
   */
  icon?: GlyphName | '';
  color?: ColorValueOrName | undefined;
  text?: string | number | undefined;
  /** The icon turns: something is running. */
  spin?: boolean;
  onPress?: () => void;
}

interface ContentCountProps extends ViewProps {
  counts?: Count[];
}

/** Small figures with their icons, parted by dots. */
export function ContentCount({ counts = [], ...rest }: ContentCountProps) {
  return (
    <View {...rest} style={styles.row}>
      {counts.map(({ icon, color = 'grey03', text = '', spin, onPress }, index) => {
        // The dot belongs to the count that follows it, so three counts show two dots and the
        // first has none. The double negation matters: an empty icon name would otherwise end up
        // as bare text inside a View, which React Native does not allow. AnimatedIcon gets no
        // style here because it brings its own right margin.
        const pieces = (
          <>
            {index > 0 && (
              <LumoraIcon name="dot" testID="Dot" size={16} color="grey03" style={styles.piece} />
            )}
            {!!icon && spin && <AnimatedIcon name={icon} size={16} color={color} />}
            {!!icon && !spin && (
              <LumoraIcon name={icon} testID={icon} size={16} color={color} style={styles.piece} />
            )}
            <KitText textStyle="caption1" color={color} style={styles.piece}>
              {text}
            </KitText>
          </>
        );
        const key = icon || `text ${index}`;
        return onPress ? (
          <TouchableOpacity key={key} accessibilityRole="button" onPress={onPress} style={styles.row}>
            {pieces}
          </TouchableOpacity>
        ) : (
          <Fragment key={key}>{pieces}</Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  piece: { marginRight: 2 },
});
