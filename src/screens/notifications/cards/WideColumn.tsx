/*
 * Stacks the category, title and body of a wide card, each tinted by its own extra, and below them
 * the children that the card adds. The picture height and `alignmentOf` are exported from here
 * too, so that a line drawn by the card itself, such as a footer, can align with these.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LinkTextParam } from '@/components/text/TaggedText';
import { CardLine } from './CardLine';
import { hasPicture } from './CardPicture';
import type { CardProps } from './cardProps';

interface WideColumnProps extends Pick<CardProps, 'data'> {
  /**
   * The Label is laid over the card, so room is kept for it only where no picture lies there to
   * carry it.
   */
  hasLabel: boolean;
  /** Renders the numbered tags of the body. */
  bodyTags?: LinkTextParam | undefined;
  children?: ReactNode;
}

export const WIDE_PICTURE_HEIGHT = 160;

/**
 * Anything other than exactly `center`, a missing extra included, aligns left.
 */
export const alignmentOf = (data: CardProps['data']) =>
  data?.extras?.['text-align'] === 'center' ? 'center' : 'left';

/** The texts of a wide card. */
export function WideColumn({ data, hasLabel, bodyTags, children }: WideColumnProps) {
  const extras = data?.extras ?? {};
  const align = alignmentOf(data);
  return (
    <View style={styles.column}>
      {hasLabel && !hasPicture(data?.image) && <View style={styles.roomForLabel} />}
      <View style={styles.lines}>
        <CardLine text={extras.category} tint={extras.theme} typeScale="heading6" align={align} />
        <CardLine
          text={data?.title}
          tint={extras['main-text-colour']}
          color="grey900"
          typeScale="heading3"
          align={align}
        />
        <CardLine
          text={extras['sub-text']}
          tint={extras['sub-text-colour']}
          color="neutralLight"
          align={align}
          linkTextParams={bodyTags}
        />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, flexShrink: 1, padding: 16 },
  roomForLabel: { height: 32 },
  lines: { gap: 4 },
});
