import { memo } from 'react';
import { LegacyTText } from '@/components/text/LegacyTText';
import type { TextKey, TextOptions } from '@/i18n/i18n';
import { KitText } from '@/kit/text/KitText';
import type { ColorValueOrName } from '@/kit/theme/colorPalette';
import type { TextStyleName } from '@/kit/theme/textStyles';

export interface ActionDescriptionProps {
  tl?: TextKey | undefined;
  tp?: TextOptions | undefined;
  /** Shown as it is when there is no `tl`. */
  text?: string | undefined;
  textStyle?: TextStyleName | undefined;
  textColor?: ColorValueOrName | undefined;
}

export const ActionDescription = memo(function ActionDescription(props: ActionDescriptionProps) {
  const { tl, tp, text, textStyle, textColor = 'grey03' } = props;
  const look = { textStyle, color: textColor, textAlign: 'center' } as const;
  return tl ? <LegacyTText tl={tl} tp={tp} {...look} /> : <KitText {...look}>{text}</KitText>;
});
