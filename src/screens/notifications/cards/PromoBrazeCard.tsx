/*
 * Lays out an offer from the extras of its card: a picture above or to the left, the texts, the
 * buttons, a footer and a countdown tag. CardFrame gets no `linkExtra` here, so presses belong to
 * the single parts, such as the buttons and the code in the body. Both of these rely on the
 * handlers of cardHandlers, and the `image-layout` extra chooses between the two arrangements.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { NText } from '@/components/text/NText';
import type { LinkTextParam } from '@/components/text/TaggedText';
import { typeScales } from '@/components/text/typeScales';
import { dateInLanguage } from '@/i18n/dateInLanguage';
import { screenWidth } from '@/platform/screenSize';
import { cardStyles } from '../shared/cardMeasures';
import { CardFrame } from './CardFrame';
import { CardPicture, hasPicture } from './CardPicture';
import { useBrazeButtonPress, useCopyCode } from './cardHandlers';
import type { CardProps } from './cardProps';
import { Label } from './Label';
import { useCountdown } from './useCountdown';
import { alignmentOf, WIDE_PICTURE_HEIGHT, WideColumn } from './WideColumn';

/**
 * A missing or unreadable end gives an empty text rather than the words of an invalid date.
 */
const endInWords = (end: string | undefined) =>
  end && dayjs(end).isValid() ? dateInLanguage(end, 'dddd, MMMM D, h:mm a') : '';

/** A tag of the body stands for the code, which a tap copies, or for the end of the offer. */
const bodyTags = (code: string, end: string | undefined, copy: (code: string) => void): LinkTextParam => ({
  formatText(content) {
    if (content === 'code') return code;
    // Content that is neither of the two known tags comes back unchanged.
    return content === 'countdown-end' ? endInWords(end) : content;
  },
  formatTextStyle: content => content === 'code' && styles.code,
  onPressText: content => content === 'code' && copy(code),
});

/**
 * This is also the order of rendering: button 2 comes before button 1, so it stands on top when
 * they are stacked.
 */
const buttons = [
  ['2', 'outlined-rounded'],
  ['1', 'filled-rounded'],
] as const;

function PromoButtons({ data }: Pick<CardProps, 'data'>) {
  const press = useBrazeButtonPress(data);
  const extras = data?.extras ?? {};
  const isRow = extras['button-layout'] === 'horizontal';
  // A button is shown only if it has a text: with `button-1` alone, the list holds just the filled
  // one.
  const shown = buttons.filter(([button]) => extras[`button-${button}`]);
  // Returning nothing, not an empty box, also saves the top margin of 16.
  if (shown.length === 0) return null;
  return (
    <View style={[styles.buttons, isRow && styles.row]}>
      {shown.map(([button, type]) => (
        <ButtonCTA
          key={button}
          type={type}
          size="medium"
          text={extras[`button-${button}`]}
          onPress={() => press(button)}
          style={isRow && styles.share}
        />
      ))}
    </View>
  );
}

/** An offer with up to two buttons; the card itself takes no press. */
export function PromoBrazeCard({ data, closeEnabled }: CardProps) {
  const copyCode = useCopyCode();
  const countdown = useCountdown(data);
  const { code, 'countdown-end': end, 'footer-text': footer, 'image-layout': layout } = data?.extras ?? {};
  const isRow = layout === 'left';
  // A picture at the left lies outside the flow, so an empty box of the same width keeps the texts
  // clear of it. That box depends on `hasPicture`, as the picture itself does; without one the
  // texts get the whole width.
  return (
    <CardFrame
      data={data}
      closeEnabled={closeEnabled}
      style={[cardStyles.wide, cardStyles.outlined]}
      contentStyle={isRow && styles.row}
    >
      {isRow && hasPicture(data?.image) && <View style={styles.roomForPicture} />}
      <CardPicture url={data?.image} style={isRow ? styles.pictureLeft : styles.pictureAbove} />
      <WideColumn
        data={data}
        hasLabel={!!countdown}
        bodyTags={code ? bodyTags(code, end, copyCode) : undefined}
      >
        <PromoButtons data={data} />
        {!!footer && <NText text={footer} typeScale="bodySmall" align={alignmentOf(data)} mt={12} />}
      </WideColumn>
      {!!countdown && <Label text={countdown} />}
    </CardFrame>
  );
}

/**
 * A screen 400 wide gives 144.
 */
const SIDE_PICTURE_WIDTH = 0.36 * screenWidth;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  pictureAbove: { height: WIDE_PICTURE_HEIGHT },
  // The texts decide how high the card is, and the picture follows.
  roomForPicture: { width: SIDE_PICTURE_WIDTH },
  pictureLeft: { position: 'absolute', top: 0, bottom: 0, left: 0, width: SIDE_PICTURE_WIDTH },
  code: { fontFamily: typeScales.heading5.fontFamily },
  buttons: { marginTop: 16, gap: 12 },
  share: { flex: 1, minWidth: 0, paddingHorizontal: 8 },
});
