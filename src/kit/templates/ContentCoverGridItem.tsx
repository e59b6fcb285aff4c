/*
 * Draws a grid cell: a cover made of pictures or an empty panel, a row with the name and a button
 * for more, and optional stamps on top. Cover and name both call `openContent`; the button calls
 * `moreAction`. Callers pass the second line and the stamps as children, and the cell looks each
 * of them up by its component, so their place does not depend on the order in which they are
 * given.
 */
import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { useTranslate } from '@/i18n/useTranslate';
import { Thumbnail } from '@/kit/display/Thumbnail';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { throttleWrapper } from '@/kit/press/pressGuards';
import { setTestID } from '@/kit/testIdentifier';
import { KitText } from '@/kit/text/KitText';
import { Label, type LabelProps } from '@/kit/text/Label';
import { type ColorValueOrName, color } from '@/kit/theme/colorPalette';
import { lastOfKind } from './slotChildren';

interface Thumb {
  url?: string;
  /** Degrees, clockwise. */
  rotation?: number;
}

interface ContentCoverGridItemProps {
  name?: string;
  /**
   * The first three are drawn and further ones ignored; with none, `emptyIcon` and `emptyText`
   * fill the cover.
   */
  thumbs?: readonly Thumb[];
  /**
   * 'short' makes the cover 110 high, otherwise it is 150.
   */
  thumbsHeight?: 'default' | 'short';
  emptyIcon?: GlyphName;
  emptyText?: string;
  openContent?: () => void;
  moreAction?: () => void;
  hideMoreButton?: boolean;
  /**
   * Goes to the view around the more button, not to the whole cell, so it is gone when
   * `hideMoreButton` is set.
   */
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Shared by all the touchables here and made outside the component, so that its type stays the
 * same between renders.
 */
const Guarded = throttleWrapper(TouchableOpacity);

function Cover({ thumb, style }: { thumb: Thumb | undefined; style: ViewStyle }) {
  // A gap in the list still gets a plain view, so the other pictures keep their size.
  if (!thumb) return <View style={style} />;
  const transform = [{ rotate: `${thumb.rotation ?? 0}deg` }];
  return <Thumbnail source={{ uri: thumb.url }} transform={transform} style={style} />;
}

/** An album or playlist in a grid: up to three of its pictures over its name. */
export function ContentCoverGridItem(props: ContentCoverGridItemProps) {
  const t = useTranslate();
  const { name = '', thumbs = [], emptyIcon, emptyText = '', openContent, moreAction, children } = props;
  const height = props.thumbsHeight === 'short' ? 110 : 150;
  // One picture fills the width. With two or three, the first has flex 2 and the column beside it
  // flex 1: at a width of 301, the gap takes 1 and leaves 200 and 100. A third picture halves the
  // column, which at a height of 150 gives (150 - 1) / 2 = 74.5 each.
  return (
    <View style={props.style}>
      <Guarded
        accessibilityRole="button"
        accessibilityLabel={name}
        activeOpacity={0.7}
        onPress={openContent}
        style={[styles.cover, { height }]}
      >
        {thumbs.length === 0 ? (
          <View style={styles.empty}>
            {emptyIcon && <LumoraIcon name={emptyIcon} testID="EmptyThumb" color="mistBlue03" size={32} />}
            <KitText color="grey03" style={styles.emptyText}>
              {emptyText}
            </KitText>
          </View>
        ) : (
          <Cover thumb={thumbs[0]} style={styles.first} />
        )}
        {thumbs.length > 1 && (
          <View style={styles.others}>
            <Cover thumb={thumbs[1]} style={styles.other} />
            {thumbs.length > 2 && <Cover thumb={thumbs[2]} style={styles.other} />}
          </View>
        )}
      </Guarded>
      <View style={styles.details}>
        <View style={styles.texts}>
          <Guarded accessibilityRole="button" activeOpacity={0.7} onPress={openContent}>
            <KitText color="mistBlue05" numberOfLines={1}>
              {name}
            </KitText>
          </Guarded>
          {lastOfKind(children, Line2)}
        </View>
        {!props.hideMoreButton && (
          <View {...setTestID(props.testID ?? '')}>
            <Guarded
              accessibilityRole="button"
              accessibilityLabel={t('common.more')}
              hitSlop={10}
              onPress={moreAction}
            >
              <LumoraIcon name="more" testID="More" color="grey02" />
            </Guarded>
          </View>
        )}
      </View>
      {lastOfKind(children, LabelStamp)}
      {lastOfKind(children, IconStamp)}
    </View>
  );
}

/**
 * The props come last here, so a `style` from the caller replaces the row layout as a whole
 * instead of adding to it.
 */
function Line2(props: ViewProps) {
  return <View style={styles.line2} {...props} />;
}

/**
 * Size and style come after the props and cannot be changed by the caller; the stamp has to keep
 * its absolute position in the corner.
 */
function LabelStamp(props: LabelProps) {
  return <Label {...props} size="small" style={styles.stamp} />;
}

interface IconStampProps {
  name: GlyphName;
  color?: ColorValueOrName;
  /**
   * Goes straight into a style, so it must be a real colour value; `color` may also be a name from
   * the palette.
   */
  backgroundColor?: string;
}

/**
 * `color` is renamed because it would otherwise hide the imported palette.
 */
function IconStamp({ name, color: iconColor = 'blue', backgroundColor = 'white' }: IconStampProps) {
  return (
    <View style={[styles.stamp, styles.disc, { backgroundColor }]}>
      <LumoraIcon name={name} testID="IconStamp" size={20} color={iconColor} />
    </View>
  );
}

// Callers write `<ContentCoverGridItem.Line2>` and so on. These must be the same functions that
// the cell hands to `lastOfKind`, or the children would not be matched.
ContentCoverGridItem.Line2 = Line2;
ContentCoverGridItem.LabelStamp = LabelStamp;
ContentCoverGridItem.IconStamp = IconStamp;

/**
 * Both stamps share one corner, 8 from the top and left of the cell. If a cell has both, the icon
 * is drawn later and covers the label.
 */
const styles = StyleSheet.create({
  cover: { flexDirection: 'row', gap: 1, borderRadius: 4, overflow: 'hidden' },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: color.mistBlue01 },
  emptyText: { marginTop: 5 },
  first: { flex: 2 },
  others: { flex: 1, gap: 1 },
  other: { flex: 1 },
  details: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 2, marginBottom: 20 },
  texts: { flexShrink: 1 },
  line2: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
  stamp: { position: 'absolute', top: 8, left: 8 },
  disc: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
});
