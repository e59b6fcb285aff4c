import { type Dispatch, type SetStateAction, useRef, useState } from 'react';
import { type Label, onPhoto, type Pen, type PhotoEdits, type Point } from './photoEdits';

/** New texts start in the middle and then beneath one another, in fractions of what is in view. */
const ROWS = [0.5, 0.65, 0.8, 0.2, 0.35];

const within = (value: number, start: number, length: number) =>
  Math.min(Math.max(value, start), start + length);

/** The texts on the photo. One is being worked on; past the last one, that is the text that typing will add. */
export function useLabels(
  { labels, crop }: PhotoEdits,
  setEdits: Dispatch<SetStateAction<PhotoEdits>>,
  unit: number,
) {
  const [index, setIndex] = useState(0);
  const [pen, setPen] = useState<Pen>({ ink: 'white', size: 9 });
  const held = useRef<{ index: number; label: Label; from: Point }>(undefined);
  const start = onPhoto(crop, { x: 0.5, y: ROWS[labels.length % ROWS.length] ?? 0.5 });
  const current = labels[index] ?? { ...pen, unit, text: '', at: start };

  const put = (place: number, label: Label) =>
    setEdits(edits => ({
      ...edits,
      labels: [...edits.labels.slice(0, place), label, ...edits.labels.slice(place + 1)],
    }));

  function remove() {
    setEdits(edits => ({ ...edits, labels: edits.labels.filter((_, place) => place !== index) }));
    setIndex(labels.length - 1);
  }

  return {
    current,
    isOnPhoto: index < labels.length,
    remove,
    add: () => setIndex(labels.length),
    write(text: string) {
      if (text) put(index, { ...current, text });
      else if (index < labels.length) remove();
    },
    setPen(next: Pen) {
      setPen(next);
      if (index < labels.length) put(index, { ...current, ...next });
    },
    /** Takes the text that is nearest to the finger. */
    grab(from: Point) {
      const distances = labels.map(({ at }) => Math.hypot(at.x - from.x, at.y - from.y));
      const nearest = distances.indexOf(Math.min(...distances));
      const label = labels[nearest];
      held.current = label && { index: nearest, label, from };
      if (label) setIndex(nearest);
    },
    drag(to: Point) {
      if (!held.current) return;
      const { label, from } = held.current;
      const x = within(label.at.x + to.x - from.x, crop.x, crop.width);
      const y = within(label.at.y + to.y - from.y, crop.y, crop.height);
      put(held.current.index, { ...label, at: { x, y } });
    },
  };
}
