import { useState } from 'react';
import type { Label, Pen } from '../photoMarks';
import { type DesignName, sizeOfText } from './textDesigns';
import type { Items } from './useItems';

/** A longer line would leave the photo, whose shorter side has 100. */
const WIDEST = 92;

const fitting = ({ text, design, size }: Pick<Label, 'text' | 'design' | 'size'>) =>
  Math.min(size, WIDEST / sizeOfText(text, design).width);

/** The text that is being worked on: the selected one, or the one that typing will add. */
export function useTexts({ selected, change, add, remove, select }: Items, isDesigned: boolean) {
  const [pen, setPen] = useState<Pen>({ ink: 'white', size: 9 });
  const [design, setDesign] = useState<DesignName | undefined>('banner');
  const label = selected && 'text' in selected ? selected : undefined;
  const current = label ?? { ...pen, text: '', design: isDesigned ? design : undefined };
  return {
    current,
    isOnPhoto: !!label,
    add: () => select(-1),
    remove,
    write(text: string) {
      const size = fitting({ ...current, text });
      if (label) text ? change(() => ({ text, size })) : remove();
      else if (text) add({ ...current, text, size });
    },
    setPen(next: Pen) {
      setPen(next);
      if (label) change(() => next);
    },
    setDesign(next: DesignName | undefined) {
      setDesign(next);
      if (label) change(() => ({ design: next, size: fitting({ ...label, design: next }) }));
    },
  };
}

export type Texts = ReturnType<typeof useTexts>;
