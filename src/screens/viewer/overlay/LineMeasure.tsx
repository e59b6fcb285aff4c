import { Text } from '@/kit/text/Text';
import { type LineMeasureProps, MEASURED_LINES, unseen } from './lineMeasureProps';

/** Lays a text out unseen, as wide as its parent, and reports its first lines. */
export function LineMeasure({ text, style, onLines }: LineMeasureProps) {
  return (
    <Text
      // The system stays silent about a new text whose first lines are those of the old one.
      key={text}
      aria-hidden
      numberOfLines={MEASURED_LINES}
      onTextLayout={({ nativeEvent }) => onLines({ text, lines: nativeEvent.lines.map(line => line.text) })}
      style={[style, unseen]}
    >
      {text}
    </Text>
  );
}
