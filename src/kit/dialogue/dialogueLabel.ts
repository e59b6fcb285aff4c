import { Children, type ReactElement, type ReactNode } from 'react';
import i18n from '@/i18n/i18n';

/** A dialogue is called by the first of these parts that it has. */
export function dialogueLabel(...parts: (ReactElement<{ children?: ReactNode }> | undefined)[]): string {
  const wordsOf = (part: (typeof parts)[number]) =>
    Children.toArray(part?.props.children)
      .filter(piece => typeof piece === 'string')
      .join('');
  return parts.map(wordsOf).find(Boolean) ?? i18n.t('common.dialog');
}
