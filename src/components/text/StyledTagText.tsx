import type { StyleProp, TextStyle } from 'react-native';
import { NText, type NTextProps } from './NText';

interface StyledTagTextProps extends Omit<NTextProps, 'tl' | 'tp' | 'linkTextParams' | 'children'> {
  text: string;
  /** By tag name: "b" styles what stands between "<b>" and "</b>". Tags without an entry look like the rest. */
  tagStyles: Readonly<Record<string, StyleProp<TextStyle>>>;
}

const TAGGED = /<(\w+)>(.*?)<\/\1>/gs;

/** A text whose named tags stand for styles. */
export function StyledTagText({ text, tagStyles, ...rest }: StyledTagTextProps) {
  const pieces = [];
  let end = 0;
  for (const match of text.matchAll(TAGGED)) {
    const [whole, tag = '', content] = match;
    pieces.push(text.slice(end, match.index));
    pieces.push(
      <NText key={match.index} {...rest} style={[rest.style, tagStyles[tag]]}>
        {content}
      </NText>,
    );
    end = match.index + whole.length;
  }
  return (
    <NText {...rest}>
      {pieces}
      {text.slice(end)}
    </NText>
  );
}
