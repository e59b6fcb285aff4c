import type { PlaylistSlide } from '@/core/records/playlistRecords';

/** The user's own order of a playlist, until it is saved or given up. */
export interface DragOrder {
  /** As the service has it. */
  original: readonly PlaylistSlide[];
  items: readonly PlaylistSlide[];
  /** The places that drops have touched, both included; absent before the first drop. */
  touched?: { min: number; max: number };
  hasChanged: boolean;
}

export const startOrder = (slides: readonly PlaylistSlide[]): DragOrder => ({
  original: slides,
  items: slides,
  hasChanged: false,
});

export function moveItem(order: DragOrder, from: number, to: number): DragOrder {
  const items = [...order.items];
  items.splice(to, 0, ...items.splice(from, 1));
  const { min, max } = order.touched ?? { min: from, max: from };
  return {
    ...order,
    items,
    touched: { min: Math.min(min, from, to), max: Math.max(max, from, to) },
    hasChanged: order.hasChanged || from !== to,
  };
}

/** The one stretch that the service has to put into a new order; nothing when no item was touched. */
export function changedStretch({ items, touched }: DragOrder) {
  if (!touched) return undefined;
  const stretch = items.slice(touched.min, touched.max + 1);
  return { items: stretch.map(({ uniqueHtmlId }) => uniqueHtmlId), moveToIndex: touched.min };
}

/**
 * Takes in what has arrived meanwhile: new uploads at the top shift the user's order down, a further page joins the
 * end. Nothing is answered when the two do not fit together.
 */
export function takeInArrivals(order: DragOrder, slides: readonly PlaylistSlide[]): DragOrder | undefined {
  const first = order.original[0]?.uniqueHtmlId;
  const added = first === undefined ? 0 : slides.findIndex(({ uniqueHtmlId }) => uniqueHtmlId === first);
  if (added < 0) return undefined;
  const arrived = slides.slice(0, added);
  const known = new Set(order.items.map(({ uniqueHtmlId }) => uniqueHtmlId));
  if (arrived.some(({ uniqueHtmlId }) => known.has(uniqueHtmlId))) return undefined;
  const { touched, items } = order;
  return {
    ...order,
    original: slides,
    items: [...arrived, ...items, ...slides.slice(added + items.length)],
    ...(touched && { touched: { min: touched.min + added, max: touched.max + added } }),
  };
}
