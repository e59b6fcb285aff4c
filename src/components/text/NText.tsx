/*
 * Turns shorthand props into one style list and hands it to the kit's text or, for translations
 * and tagged texts, to TaggedText. The large-text setting is read from the store, so a change of
 * it renders the text again.
 */
import { useMemo } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import { useLargeText } from '@/components/shownState';
import { Text } from '@/kit/text/Text';
import { type ColorValueOrName, resolveColor } from '@/kit/theme/colorPalette';
import { TaggedText, type TaggedTextProps } from './TaggedText';
import { type TypeScale, typeScales } from './typeScales';

type Margin = TextStyle['margin'];

export interface NTextProps extends TaggedTextProps {
  typeScale?: TypeScale | undefined;
  color?: ColorValueOrName | undefined;
  align?: TextStyle['textAlign'];
  m?: Margin;
  mh?: Margin;
  mv?: Margin;
  mt?: Margin;
  mb?: Margin;
  ml?: Margin;
  mr?: Margin;
}

const largeTextFactor = 1.1;
const hairlineShift = { left: StyleSheet.hairlineWidth, top: StyleSheet.hairlineWidth };

/** The design system's text: a named type scale, enlarged unless the user turned large text off. */
export function NText(props: NTextProps) {
  const { typeScale = 'body', color, align, m, mh, mv, mt, mb, ml, mr, style, ...rest } = props;
  const largeText = useLargeText();
  // The list keeps its identity while its inputs do, so a caller's style object built anew at each
  // render defeats the memo.
  const composed = useMemo(() => {
    const scale = typeScales[typeScale] ?? typeScales.body;
    // Later entries win: a large body text gets 16 * 1.1 = 17.6, unless the caller's style, which
    // comes last, has a fontSize of its own.
    return [
      hairlineShift,
      scale,
      largeText && { fontSize: scale.fontSize * largeTextFactor },
      color ? { color: resolveColor(color) } : null,
      definedOnly({
        textAlign: align,
        margin: m,
        marginHorizontal: mh,
        marginVertical: mv,
        marginTop: mt,
        marginBottom: mb,
        marginLeft: ml,
        marginRight: mr,
      }),
      style,
    ];
  }, [typeScale, largeText, color, align, m, mh, mv, mt, mb, ml, mr, style]);

  if (rest.tl || rest.linkTextParams) return <TaggedText {...rest} style={composed} />;
  // Takes the translation props out, so that they don't reach the kit's text.
  const { text, tl, tp, linkTextParams, children, ...textProps } = rest;
  return (
    <Text {...textProps} style={composed}>
      {text}
      {children}
    </Text>
  );
}

/**
 * An undefined value would still override an earlier entry when the styles are flattened, so such
 * keys are dropped; 0 stays.
 */
function definedOnly(style: TextStyle): TextStyle {
  return Object.fromEntries(Object.entries(style).filter(([, value]) => value !== undefined));
}
