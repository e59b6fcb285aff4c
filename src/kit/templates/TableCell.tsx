/*
 * Draws one row whose `type` picks the left side: LeftShort for a text with an optional icon,
 * LeftMedium for two lines with an optional picture. TableCell hands its props on to the chosen
 * side and draws the right end itself, the actions first and then the arrow. The lines of a medium
 * cell go through drawLine, which takes a text or a function and passes on the look worked out
 * from the props. The row holds no state, so it follows from its props alone.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitImage, type KitImageProps } from '@/kit/image/KitImage';
import { KitText } from '@/kit/text/KitText';
import { type ColorValueOrName, color } from '@/kit/theme/colorPalette';
import type { TextStyleName } from '@/kit/theme/textStyles';
import { Actions, Line1, Line2, Line3 } from './tableCellPieces';

interface LineLook {
  textStyle: TextStyleName;
  color: ColorValueOrName;
}

/** A text, or a function that renders the line in the look it is given. */
export type TableCellLine = string | ((look: LineLook) => ReactNode);

interface ShortCell {
  type: 'short';
  text?: string;
  color?: ColorValueOrName;
  /**
   * An empty string counts as no icon: the icon column is left out and the text is indented by 16
   * instead.
   */
  icon?: GlyphName | '';
  iconColor?: ColorValueOrName;
}

interface MediumCell {
  type: 'medium';
  line1?: TableCellLine;
  line2?: TableCellLine;
  line1Color?: ColorValueOrName;
  line2Color?: ColorValueOrName;
  image?: KitImageProps['source'];
  disabled?: boolean;
}

interface CellFrame {
  withArrow?: boolean;
  withDivider?: boolean;
  /** Rendered before the arrow; each needs a key. */
  actions?: ReactElement[];
  /**
   * A minimum for the short cell, whose text may wrap to two lines, but the exact height of the
   * medium one. Zero falls back to 56 or 72, because the default is applied with `||`.
   */
  customHeight?: number;
  /** True while the user's large text is off. */
  mobileLegibilityDisabled?: boolean;
}

export type TableCellProps = CellFrame & (ShortCell | MediumCell);

function LeftShort(props: ShortCell & CellFrame) {
  const { text = '', color: textColor = 'mistBlue05', icon, iconColor = 'mistBlue05' } = props;
  return (
    <View style={[styles.left, { minHeight: props.customHeight || 56 }, !icon && styles.indented]}>
      {!!icon && (
        <View style={styles.icon}>
          <LumoraIcon name={icon} testID={icon} color={iconColor} />
        </View>
      )}
      <KitText
        textStyle={props.mobileLegibilityDisabled ? 'body' : 'headline'}
        color={textColor}
        numberOfLines={2}
        style={styles.fill}
      >
        {text}
      </KitText>
    </View>
  );
}

/**
 * A function is called directly rather than mounted as a component, so any hook in it would run as
 * part of LeftMedium. An empty text becomes an empty View without height, which leaves the other
 * line centred in the row.
 */
function drawLine(line: TableCellLine, look: LineLook) {
  if (typeof line === 'function') return line(look);
  if (!line) return <View />;
  return (
    <KitText {...look} numberOfLines={1}>
      {line}
    </KitText>
  );
}

function LeftMedium(props: MediumCell & CellFrame) {
  const { line1 = '', line2 = '', image, disabled, mobileLegibilityDisabled: isSmall } = props;
  return (
    <View
      style={[
        styles.left,
        { height: props.customHeight || 72 },
        !image && styles.indented,
        disabled && styles.disabled,
      ]}
    >
      {!!image && (
        <View style={styles.thumbnail}>
          <KitImage source={image} withProgress style={styles.picture} />
        </View>
      )}
      <View style={styles.fill}>
        {drawLine(line1, {
          textStyle: isSmall ? 'body' : 'headline',
          color: props.line1Color ?? 'mistBlue05',
        })}
        {drawLine(line2, {
          textStyle: isSmall ? 'footnote' : 'subhead',
          color: props.line2Color ?? 'grey04',
        })}
      </View>
    </View>
  );
}

/** A row of a settings list: one line with an icon, or two lines with a picture. */
export function TableCell(props: TableCellProps) {
  const { withArrow = false, withDivider = true, actions = [] } = props;
  // Each action and the arrow bring their own right margin of 16. With such an end the left side
  // needs just a gap of 14 before it; without one it has to keep the 16 to the edge itself.
  const hasEnd = withArrow || actions.length > 0;
  return (
    <View style={[styles.row, withDivider && styles.divider]}>
      <View style={[styles.fill, { marginRight: hasEnd ? 14 : 16 }]}>
        {props.type === 'short' ? <LeftShort {...props} /> : <LeftMedium {...props} />}
      </View>
      <View style={styles.end}>
        {actions.map(action => (
          <View key={action.key} style={styles.action}>
            {action}
          </View>
        ))}
        {withArrow && (
          <LumoraIcon
            name="arrow-right-thick-small"
            testID="ArrowRight"
            size={16}
            color="neutralLight"
            style={styles.action}
          />
        )}
      </View>
    </View>
  );
}

// The pieces hang on the component so that callers can write `<TableCell.Line1>`. TableCell itself
// does not place them.
TableCell.Line1 = Line1;
TableCell.Line2 = Line2;
TableCell.Line3 = Line3;
TableCell.Actions = Actions;

/**
 * The columns set where the text starts: 54 + 14 = 68 after an icon, 90 + 14 = 104 after a
 * picture, 16 with neither. A picture of 56 and the vertical padding of 4 + 4 make 64, which fits
 * the default height of 72.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  divider: { borderBottomWidth: 1, borderBottomColor: color.mistBlue03 },
  fill: { flex: 1 },
  left: { flexDirection: 'row', alignItems: 'center', paddingVertical: 4 },
  indented: { paddingLeft: 16 },
  disabled: { opacity: 0.6 },
  icon: { width: 54, alignItems: 'flex-end', marginRight: 14 },
  thumbnail: { width: 90, alignItems: 'flex-end', marginRight: 14 },
  picture: { width: 56, height: 56, borderRadius: 4, overflow: 'hidden' },
  end: { flexDirection: 'row', alignItems: 'center', flexShrink: 0 },
  action: { marginRight: 16 },
});
