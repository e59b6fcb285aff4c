import { useMemo } from 'react';
import type { GestureResponderEvent, StyleProp, TextProps, TextStyle } from 'react-native';
import type { TextKey, TextOptions } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { Text } from '@/kit/text/Text';
import { splitTaggedText, type TagPiece } from './splitTaggedText';

/** How a tagged piece of a text looks and what pressing it does. */
export interface LinkTextParam extends Omit<TextProps, 'style' | 'onPress'> {
  formatText?: (content: string) => string;
  /** Takes the place of `style`, even when it returns nothing. */
  formatTextStyle?: (content: string) => StyleProp<TextStyle>;
  onPressText?: (content: string) => void;
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<TextStyle>;
}

export interface TaggedTextProps extends TextProps {
  tl?: TextKey | undefined;
  tp?: TextOptions | undefined;
  text?: string | undefined;
  /** One for every tag, or a list in which tag 0 finds entry 0; keep it stable between renders. */
  linkTextParams?: LinkTextParam | readonly LinkTextParam[] | undefined;
}

const isList = (params: LinkTextParam | readonly LinkTextParam[]): params is readonly LinkTextParam[] =>
  Array.isArray(params);

function LinkPiece({ piece, param }: { piece: TagPiece; param: LinkTextParam }) {
  const { formatText, formatTextStyle, onPressText, onPress, style, ...rest } = param;
  const { content } = piece;
  const press = (event: GestureResponderEvent) => {
    onPressText?.(content);
    onPress?.(event);
  };
  const pressable = onPressText || onPress ? ({ onPress: press, accessibilityRole: 'link' } as const) : {};
  const shown = formatText ? formatText(content) : content;
  return (
    <Text {...pressable} {...rest} style={formatTextStyle ? formatTextStyle(content) : style}>
      {shown.replaceAll(' ', '\u00a0')}
    </Text>
  );
}

/** A text or the translation of a key; with link parameters its numbered tags become pieces of their own. */
export function TaggedText({ tl, tp, text, linkTextParams, children, ...rest }: TaggedTextProps) {
  const t = useTranslate();
  const content = useMemo(() => {
    const shown = tl ? t(tl, tp) : text;
    if (!linkTextParams) return shown;
    return splitTaggedText(shown).map((piece, index) => {
      if (typeof piece === 'string') return piece;
      const param = isList(linkTextParams) ? linkTextParams[piece.numberKey] : linkTextParams;
      // biome-ignore lint/suspicious/noArrayIndexKey: two tags may carry one number, the order never changes
      return <LinkPiece key={index} piece={piece} param={param ?? {}} />;
    });
  }, [t, tl, tp, text, linkTextParams]);
  return (
    <Text {...rest}>
      {content}
      {children}
    </Text>
  );
}
