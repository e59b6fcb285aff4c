/*
 * Brings content cards into one fixed shape, so that later code finds a text or a number in each
 * field. Entries that are no objects first become empty ones and are then dropped along with the
 * cards that have no fields.
 */
import type { ContentCard } from '@/core/records/notificationRecords';

const fieldsOf = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? { ...value } : {};

/**
 * False and 0 become "false" and "0", which are not empty, so extras with these values are kept.
 */
const textOf = (value: unknown) => (['string', 'number', 'boolean'].includes(typeof value) ? `${value}` : '');

/** Cards are composed by hand, so any field may hold anything; what is no text counts as missing. */
export const readContentCards = (cards: readonly unknown[]): ContentCard[] =>
  cards
    .map(fieldsOf)
    .filter(card => Object.keys(card).length > 0)
    .map(({ id, title, image, created, expiresAt, extras }) => ({
      id: textOf(id),
      title: textOf(title),
      image: textOf(image),
      created: Number(textOf(created)) || 0,
      expiresAt: Number(textOf(expiresAt)) || 0,
      extras: Object.fromEntries(
        Object.entries(fieldsOf(extras))
          .map(([name, value]) => [name, textOf(value)])
          .filter(([, text]) => text),
      ),
    }));
