/*
 * Joins the chosen tool with the hooks for focus, items, texts and brush, all of which read the
 * same edits and write through the same setEdits. Tool and selection follow each other: choosing a
 * tool selects a fitting item, and an item reported by useItems switches to its tool.
 */
import { type Dispatch, type SetStateAction, useState } from 'react';
import { turnedSize } from '@/platform/photoEditing/cropPixels';
import type { EditorTool } from './EditorTools';
import { useFocus } from './focus/useFocus';
import { useItems } from './items/useItems';
import { useTexts } from './items/useTexts';
import { type PhotoEdits, unitOf } from './photoEdits';
import { type Item, isBlank } from './photoMarks';
import { useBrush } from './useBrush';
import type { WorkingCopies } from './useWorkingCopies';

export interface EditedPhoto extends WorkingCopies {
  edits: PhotoEdits;
  setEdits: Dispatch<SetStateAction<PhotoEdits>>;
}

const itemTools = new Set<EditorTool>(['sticker', 'text', 'design']);

/**
 * A label fits both text and design, so moving between these two tools keeps it selected.
 */
const isToolOf = (item: Item, tool: EditorTool) =>
  'sticker' in item ? tool === 'sticker' : tool === 'text' || tool === 'design';

function toolOf(item: Item): EditorTool {
  if ('sticker' in item) return 'sticker';
  return item.design ? 'design' : 'text';
}

/** The chosen tool, and what the tools work with. */
export function useEditing(edited: EditedPhoto) {
  const [tool, setTool] = useState<EditorTool>('transform');
  const { photo, edits, setEdits } = edited;
  const unit = unitOf(edits, photo);
  // Whoever taps on a text among the stickers wants to change the text, and the other way round.
  const items = useItems(edits, setEdits, turnedSize(photo, edits.turns), unit, item =>
    setTool(now => (isToolOf(item, now) ? now : toolOf(item))),
  );

  function choose(next: EditorTool) {
    setTool(next);
    const isForItem = (item: Item) => isToolOf(item, next);
    // Tools without items leave the selection alone, and an item that already fits stays selected.
    if (!itemTools.has(next) || (items.selected && isForItem(items.selected))) return;
    // Picks the last fitting item that is not blank; without one the index is -1, which selects
    // nothing.
    items.select(edits.items.findLastIndex(item => isForItem(item) && !isBlank(item)));
  }

  return {
    ...edited,
    tool,
    choose,
    // Merges into the latest edits, not those of this render, so quick changes to different parts
    // do not undo one another.
    change: (part: Partial<PhotoEdits>) => setEdits(before => ({ ...before, ...part })),
    focus: useFocus(edits, setEdits, unit),
    items,
    texts: useTexts(items, tool === 'design'),
    brush: useBrush(edits, setEdits, unit),
  };
}

export type Editing = ReturnType<typeof useEditing>;
