import { memo, type ReactNode } from 'react';
import type { TextKey, TextOptions } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { KitText, type KitTextProps } from '@/kit/text/KitText';

export interface LegacyTTextProps extends Omit<KitTextProps, 'children'> {
  text?: string | undefined;
  tl?: TextKey | undefined;
  tp?: TextOptions | undefined;
  /** Only a function is rendered: it gets the text and returns what to show in its place. */
  children?: ReactNode | ((shown: { tt: string | undefined }) => ReactNode);
}

/**
 * The kit's text with a plain text or, without one, the translation of a key.
 * @deprecated New screens take `NText`, which follows the large-text setting by itself.
 */
export const LegacyTText = memo(function LegacyTText({ text, tl, tp, children, ...rest }: LegacyTTextProps) {
  const t = useTranslate();
  const tt = text ?? (tl && t(tl, tp));
  return <KitText {...rest}>{typeof children === 'function' ? children({ tt }) : tt}</KitText>;
});
