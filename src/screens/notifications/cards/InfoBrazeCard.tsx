/*
 * Draws a card whose picture stands above its texts and whose whole surface follows the `link-url`
 * extra. A non-empty `label` extra decides two things together: the tag itself, and the room that
 * WideColumn keeps for it where there is no picture.
 */
import { StyleSheet } from 'react-native';
import { cardStyles } from '../shared/cardMeasures';
import { CardFrame } from './CardFrame';
import { CardPicture } from './CardPicture';
import type { CardProps } from './cardProps';
import { Label } from './Label';
import { WIDE_PICTURE_HEIGHT, WideColumn } from './WideColumn';

/** A picture above its texts; the whole card is a link. */
export function InfoBrazeCard({ data, closeEnabled }: CardProps) {
  const label = data?.extras?.label;
  return (
    <CardFrame
      data={data}
      closeEnabled={closeEnabled}
      linkExtra="link-url"
      style={[cardStyles.wide, cardStyles.outlined]}
    >
      <CardPicture url={data?.image} style={styles.picture} />
      <WideColumn data={data} hasLabel={!!label} />
      {!!label && <Label text={label} />}
    </CardFrame>
  );
}

const styles = StyleSheet.create({ picture: { height: WIDE_PICTURE_HEIGHT } });
