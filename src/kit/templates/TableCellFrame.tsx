/*
 * Lays out a list row for one photo frame by filling the three places of TallRow: photo and
 * selection mark on the left, lines in the middle, actions on the right. The lines come from the
 * `frame` data, or from the Line children when `customText` is set. The actions are taken from the
 * children in both cases, and the last Actions child wins.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewProps } from 'react-native';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitImage } from '@/kit/image/KitImage';
import { KitText } from '@/kit/text/KitText';
import { Label } from '@/kit/text/Label';
import type { ColorValueOrName } from '@/kit/theme/colorPalette';
import { childrenOfKind, lastOfKind } from './slotChildren';
import { Actions, Line1, Line2, Line3, SelectedMark, TallRow } from './tableCellPieces';

interface TableCellFrameProps extends ViewProps {
  frame: { photo?: string; name?: string; serial?: string; modelName?: string; location?: string };
  selected?: boolean;
  /** Renders the given lines in place of the frame's own. */
  customText?: boolean;
  /**
   * Takes the place of the location: a row with a label shows no third line. The colour 'red' also
   * puts an icon before the text.
   */
  labelText?: string;
  labelColor?: ColorValueOrName;
  styleLine1Text?: StyleProp<TextStyle>;
  styleLine2Text?: StyleProp<TextStyle>;
  styleLine3Text?: StyleProp<TextStyle>;
}

/** A photo frame in a list. */
export function TableCellFrame(props: TableCellFrameProps) {
  const { frame, selected, customText, labelText, labelColor = 'blue', children, ...others } = props;
  const { styleLine1Text, styleLine2Text, styleLine3Text, ...rest } = others;
  // A location of nothing but spaces counts as missing; any other is shown untrimmed. The name
  // follows the same rule and gives way to the serial.
  const location = frame.location?.trim() ? frame.location : '';
  const ownLines = (
    <>
      <Line1>
        <KitText style={styleLine1Text} numberOfLines={2}>
          {frame.name?.trim() ? frame.name : frame.serial}
        </KitText>
      </Line1>
      <Line2>
        <KitText style={styleLine2Text} adjustsFontSizeToFit>
          {frame.modelName}
        </KitText>
      </Line2>
      {!labelText && !!location && (
        <Line3>
          <KitText style={styleLine3Text}>{location}</KitText>
        </Line3>
      )}
      {!!labelText && (
        <View style={styles.label}>
          <Label size="small" labelColor={labelColor}>
            {labelColor === 'red' && <LumoraIcon name="invalid" testID="Invalid" />}
            <KitText>{labelText}</KitText>
          </Label>
        </View>
      )}
    </>
  );
  // Children are matched by component type, so a Line inside a fragment or a wrapper component is
  // not found.
  const givenLines = childrenOfKind(children, Line1, Line2, Line3);
  return (
    <TallRow
      {...rest}
      left={
        <View style={styles.slot}>
          <KitImage source={{ uri: frame.photo }} resizeMode="contain" style={styles.photo} />
          {selected && <SelectedMark style={styles.mark} />}
        </View>
      }
      lines={customText ? givenLines : ownLines}
      actions={lastOfKind(children, Actions)}
    />
  );
}

/**
 * The padding lies within the slot, which leaves the photo 100 - 12 = 88 wide and 84 - 16 = 68
 * high.
 */
const styles = StyleSheet.create({
  slot: { width: 100, height: 84, paddingVertical: 8, paddingLeft: 12 },
  photo: { width: '100%', height: '100%' },
  mark: { top: 4, right: 4 },
  label: { flexDirection: 'row' },
});
