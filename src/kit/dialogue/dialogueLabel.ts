import { Children, type ReactElement, type ReactNode } from 'react';
import type { Translate } from '@/i18n/i18n';

/** A dialogue is called by the first of these parts that it has. */
export function dialogueLabel(
  t: Translate,
  ...parts: (ReactElement<{ children?: ReactNode }> | undefined)[]
): string {
  const wordsOf = (part: (typeof parts)[number]) =>
    Children.toArray(part?.props.children)
      .filter(piece => typeof piece === 'string')
      .join('');
  return parts.map(wordsOf).find(Boolean) ?? t('common.dialog');
}
