import type { Playlist, PlaylistSlide } from '@/core/records/playlistRecords';
import { unreadableResponse } from './failures';

/**
 * A list inside a response as screens can render it: entries without their `key` are left out, and the others get
 * `defaults` for what they lack. A missing list is an empty one.
 */
export function records<Entry extends object>(
  list: Entry[] | undefined,
  key?: keyof Entry,
  defaults?: NoInfer<Partial<Entry>>,
): Entry[] {
  if (!Array.isArray(list)) return [];
  const usable = list.filter(entry => typeof entry === 'object' && (!key || entry[key] !== undefined));
  return defaults ? usable.map(entry => ({ ...defaults, ...entry })) : usable;
}

/** The same for a response that is the list itself; anything else fails, or it would empty what is kept. */
export function requireRecords<Entry extends object>(
  list: Entry[],
  key?: keyof Entry,
  defaults?: NoInfer<Partial<Entry>>,
): Entry[] {
  if (!Array.isArray(list)) throw unreadableResponse();
  return records(list, key, defaults);
}

/** The count goes by either of two names, and the event of an album that belongs to none may be "0". */
const inOneForm = ({ pictureCount, picture_count, eventHostId, ...playlist }: Playlist): Playlist => {
  const event = Number(eventHostId);
  const count = pictureCount || (picture_count ?? pictureCount);
  return {
    ...playlist,
    ...(count !== undefined && { picture_count: count }),
    ...(event && { eventHostId: event }),
  };
};

export const requirePlaylists = (list: Playlist[]) => requireRecords(list, 'id', { name: '' }).map(inOneForm);

/** Some items come with the id of their place alone. */
export const slidesOf = (list: PlaylistSlide[] | undefined) =>
  records(
    records(list).map(slide =>
      slide.uniqueHtmlId || !slide.playlistItemId ? slide : { ...slide, uniqueHtmlId: slide.playlistItemId },
    ),
    'uniqueHtmlId',
  );
