import { useLargeText } from '@/components/shownState';
import { LegacyTText, type LegacyTTextProps } from '@/components/text/LegacyTText';
import type { TextStyleName } from '@/kit/theme/textStyles';

const enlarged = {
  caption1: 'footnote',
  footnote: 'subhead',
  subhead: 'body',
  body: 'headline',
  headline: 'title3',
} satisfies Partial<Record<TextStyleName, TextStyleName>>;

/** A centred text that takes the next larger style while large text is on. */
export function SetupText({ size, ...rest }: LegacyTTextProps & { size: keyof typeof enlarged }) {
  const textStyle = useLargeText() ? enlarged[size] : size;
  return <LegacyTText textAlign="center" color="mistBlue05" textStyle={textStyle} {...rest} />;
}
