/*
 * Draws banners that differ in how a picture and texts share one box. Each hands its props to
 * CardFrame with `click-url` as the link of the whole card, and puts the caller's `style` last, so
 * that it wins over the banner's own size and ground. Pictures are positioned absolutely, so a
 * missing one does not move the texts.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { color } from '@/kit/theme/colorPalette';
import { BANNER_HEIGHT, cardStyles } from '../shared/cardMeasures';
import { CardFrame } from './CardFrame';
import { CardLine } from './CardLine';
import { CardPicture } from './CardPicture';
import { cardColor } from './cardColor';
import type { CardProps } from './cardProps';
import { useCountdown } from './useCountdown';

/**
 * cardColor gives undefined for a missing or unreadable colour, and the ground is then white.
 */
const groundOf = ({ data }: CardProps) => ({
  backgroundColor: cardColor(data?.extras?.['background-colour']) ?? color.white,
});

/** A banner has one height, which enlarged texts would overflow. */
const fixedSize = { allowFontScaling: false };

/**
 * A countdown takes the place of the category; when it is empty, `||` lets the category through.
 */
function BannerTexts({ data, style }: Pick<CardProps, 'data'> & { style: StyleProp<ViewStyle> }) {
  const extras = data?.extras ?? {};
  const countdown = useCountdown(data);
  return (
    <View style={[styles.texts, style]}>
      <CardLine {...fixedSize} text={countdown || extras.category} tint={extras.theme} typeScale="heading6" />
      <CardLine
        {...fixedSize}
        text={data?.title}
        tint={extras['main-text-colour']}
        color="grey700"
        typeScale="heading5"
        numberOfLines={2}
      />
      <CardLine
        {...fixedSize}
        text={extras['sub-text']}
        tint={extras['sub-text-colour']}
        color="neutralLight"
        typeScale="bodyxs"
        numberOfLines={2}
      />
    </View>
  );
}

/** A picture alone. */
export function ImageBrazeCard(props: CardProps) {
  // A missing height becomes NaN, which fails `> 0`, and the finite test stops `Infinity`. So
  // '200' gives 200, while '0', '-5' and 'tall' give BANNER_HEIGHT, 128.
  const wished = Number(props.data?.extras?.height);
  const height = wished > 0 && Number.isFinite(wished) ? wished : BANNER_HEIGHT;
  return (
    <CardFrame
      {...props}
      linkExtra="click-url"
      isPictureOnly
      style={[cardStyles.banner, { height }, props.style]}
    >
      <CardPicture url={props.data?.image} style={StyleSheet.absoluteFill} />
    </CardFrame>
  );
}

/** Texts over a picture. */
export function ImageBackgroundBrazeCard(props: CardProps) {
  // The picture must come before the texts, since later siblings are drawn on top.
  return (
    <CardFrame
      {...props}
      linkExtra="click-url"
      style={[cardStyles.banner, groundOf(props), props.style]}
      contentStyle={styles.row}
    >
      <CardPicture url={props.data?.image} style={StyleSheet.absoluteFill} />
      <BannerTexts data={props.data} style={styles.overPicture} />
    </CardFrame>
  );
}

/** Texts beside a picture. */
export function BasicBrazeCard(props: CardProps) {
  // The texts hold the left half in the flow, and the picture is pinned to the right half; without
  // a picture the ground shows there.
  return (
    <CardFrame
      {...props}
      linkExtra="click-url"
      style={[cardStyles.banner, cardStyles.outlined, groundOf(props), props.style]}
      contentStyle={styles.row}
    >
      <BannerTexts data={props.data} style={styles.leftHalf} />
      <CardPicture url={props.data?.image} style={styles.rightHalf} />
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  texts: { justifyContent: 'center', gap: 2, paddingLeft: 16, paddingRight: 6 },
  overPicture: { width: '70%' },
  leftHalf: { width: '50%' },
  rightHalf: { position: 'absolute', top: 0, right: 0, bottom: 0, width: '50%' },
});
