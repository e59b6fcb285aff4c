import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/kit/text/Text';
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
  for (const { index, 0: whole, 1: tag = '', 2: content } of text.matchAll(TAGGED)) {
    pieces.push(
      text.slice(end, index),
      <Text key={index} style={tagStyles[tag]}>
        {content}
      </Text>,
    );
    end = index + whole.length;
  }
  return (
    <NText {...rest}>
      {pieces}
      {text.slice(end)}
    </NText>
  );
}
