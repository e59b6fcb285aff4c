import type { Size } from '@/platform/photoEditing/types';
import type { Item } from '../photoMarks';
import { sizeOfText } from './textDesigns';

/** In sizes of the item. */
export const itemSize = (item: Item): Size =>
  'sticker' in item ? { width: 1, height: 1 } : sizeOfText(item.text, item.design);
