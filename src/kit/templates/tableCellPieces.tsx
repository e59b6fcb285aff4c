/*
 * Supplies the parts from which the taller list rows are built. TallRow sets out left side, lines
 * and actions, while the Line components and Actions clone their direct children to hand them a
 * look or a margin. Templates also find these parts among their children by component identity, so
 * each must stay one constant exported component.
 */
import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { type ColorValueOrName, color } from '@/kit/theme/colorPalette';
import type { TextStyleName } from '@/kit/theme/textStyles';

/**
 * `size` is meant for icons, the other two values for texts and icons alike; every child is given
 * all three.
 */
const lineLooks = {
  1: { textStyle: 'body', color: 'mistBlue05', size: 24 },
  2: { textStyle: 'footnote', color: 'grey03', size: 16 },
  3: { textStyle: 'footnote', color: 'mistBlue05', size: 16 },
} as const;

interface LinePiece {
  textStyle?: TextStyleName;
  color?: ColorValueOrName;
  size?: number;
  numberOfLines?: number;
  ellipsizeMode?: 'tail';
}

/** One line of a row: its texts and icons take the line's look unless they have their own. */
function TextLine({ lineNumber, style, children, ...rest }: ViewProps & { lineNumber: 1 | 2 | 3 }) {
  // A child's own values win through `??`, save for `ellipsizeMode`, which is set to 'tail'
  // regardless. Bare strings and numbers are not elements and are dropped, so a text has to come
  // wrapped in a component. A fragment counts as one child, and what is inside it gets no look.
  const look = lineLooks[lineNumber];
  return (
    <View {...rest} style={[styles.line, style]}>
      {Children.map(children, child =>
        isValidElement<LinePiece>(child)
          ? cloneElement(child, {
              textStyle: child.props.textStyle ?? look.textStyle,
              color: child.props.color ?? look.color,
              size: child.props.size ?? look.size,
              numberOfLines: child.props.numberOfLines ?? 1,
              ellipsizeMode: 'tail',
            })
          : null,
      )}
    </View>
  );
}

/**
 * `lineNumber` follows the spread, so props passed in cannot change it.
 */
export const Line1 = (props: ViewProps) => <TextLine {...props} lineNumber={1} />;
export const Line2 = (props: ViewProps) => <TextLine {...props} lineNumber={2} />;
export const Line3 = (props: ViewProps) => <TextLine {...props} lineNumber={3} />;

/** What stands at the right end of a row. */
export function Actions({ style, children, ...rest }: ViewProps) {
  // The margin comes first in the style list, which lets an action override it. As in a line,
  // children that are not elements are dropped.
  return (
    <View {...rest} style={[styles.actions, style]}>
      {Children.map(children, child =>
        isValidElement<{ style?: StyleProp<ViewStyle> }>(child)
          ? cloneElement(child, { style: [styles.action, child.props.style] })
          : null,
      )}
    </View>
  );
}

interface TallRowProps extends ViewProps {
  left: ReactNode;
  lines: ReactNode;
  actions: ReactNode;
}

/** The layout that frames and playlists share. */
export function TallRow({ left, lines, actions, style, ...rest }: TallRowProps) {
  // The caller's style comes after the fixed height of 84 and may replace it. `actions` gets no
  // wrapper, so a row without them leaves no empty box.
  return (
    <View {...rest} style={[styles.tall, style]}>
      <View style={styles.left}>{left}</View>
      <View style={styles.middle}>{lines}</View>
      {actions}
    </View>
  );
}

/**
 * Positioned absolutely within its parent; the caller's style has to say where, as it differs
 * between frames and playlists.
 */
export function SelectedMark({ style }: { style: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.mark, style]}>
      <LumoraIcon name="checkbox-circle-on" testID="CheckboxCircleOn" color="blue" />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  actions: { flexDirection: 'row', alignItems: 'center', flexShrink: 0, minWidth: 2 },
  action: { marginRight: 16 },
  tall: { flexDirection: 'row', alignItems: 'center', height: 84 },
  left: { alignItems: 'flex-end', marginRight: 14 },
  middle: { flex: 1, marginRight: 14 },
  mark: {
    position: 'absolute',
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: color.white,
    boxShadow: '0px 1px 2px rgba(0, 0, 0, 0.2)',
  },
});
