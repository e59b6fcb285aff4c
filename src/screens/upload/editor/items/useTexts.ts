import { useState } from 'react';
import type { Label, Pen } from '../photoMarks';
import { type DesignName, sizeOfText } from './textDesigns';
import type { Items } from './useItems';

/** A longer line would leave the photo, whose shorter side has 100. */
const WIDEST = 92;

type Sized = Pick<Label, 'text' | 'design' | 'size' | 'fitted'>;

/** The size that a text has as soon as its line is short enough. */
const chosenSize = ({ size, fitted }: Sized) => (fitted?.size === size ? fitted.chosen : size);

function fitLine(label: Sized) {
  const chosen = chosenSize(label);
  const size = Math.min(chosen, WIDEST / sizeOfText(label.text, label.design).width);
  return { size, fitted: { size, chosen } };
}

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
      const written = { text, ...fitLine({ ...current, text }) };
      if (label) change(() => written);
      else if (text) add({ ...current, ...written });
    },
    setPen(next: Pen) {
      setPen(next.size === current.size ? { ...next, size: chosenSize(current) } : next);
      if (label) change(() => next);
    },
    setDesign(next: DesignName | undefined) {
      setDesign(next);
      if (label) change(() => ({ design: next, ...fitLine({ ...label, design: next }) }));
    },
  };
}

export type Texts = ReturnType<typeof useTexts>;
