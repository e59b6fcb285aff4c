import { NText, type NTextProps } from '@/components/text/NText';
import { cardColor } from './cardColor';

interface CardLineProps extends NTextProps {
  /** The extra that names the colour; `color` stands in where it names none. */
  tint: string | undefined;
}

/** One line of a card; an empty one takes no room. */
export function CardLine({ tint, ...props }: CardLineProps) {
  const color = cardColor(tint);
  return !!props.text && <NText {...props} style={color ? { color } : undefined} />;
}
