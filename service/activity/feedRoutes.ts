/*
 * Serves a person's activity feed in pages and marks entries as seen, next to two small routes
 * that check a required field and report success. Reading goes through `feedOf` for the order and
 * `feedResponse` for the shape of an entry.
 */
import { listOf, queryNumber, requiredText, textOf } from '../http/fields';
import { type Route, type SignedInCall, signedIn } from '../http/routes';
import { notAllowed, notFound } from '../http/serviceError';
import { feedOf, feedResponse } from './feed';

const PAGE_SIZE = 10;

/** The key of a page is the id of its last item; the application drops a page that was asked for otherwise. */
function readFeed(call: SignedInCall) {
  const { world, person, origin, query } = call;
  const feed = feedOf(world, person);
  const id = query.get('id');
  const lastKey = query.get('lastKey');
  // An `id` takes precedence over paging and yields exactly one entry or a not-found error.
  if (id !== null) {
    const entry = feed.find(({ notificationId }) => notificationId === id);
    if (!entry) throw notFound('Notification');
    return { data: [feedResponse(world, origin, entry)], boldStrings: [entry.data.actorName] };
  }
  // A key found at index 9 starts the next page at 10. An unknown key gives -1 + 1 = 0, which the
  // next line tells apart from a first page.
  const start = lastKey ? feed.findIndex(({ notificationId }) => notificationId === lastKey) + 1 : 0;
  if (lastKey && start === 0) return { data: [], boldStrings: [] };
  const page = feed.slice(start, start + (queryNumber(call, 'limit') ?? PAGE_SIZE));
  // With 25 entries and a start of 20, the page holds 5 and 25 < 25 is false, so no `lastKey` is
  // sent.
  const hasMore = start + page.length < feed.length;
  return {
    data: page.map(entry => feedResponse(world, origin, entry)),
    boldStrings: [...new Set(page.map(({ data }) => data.actorName))],
    ...(hasMore && { lastKey: page.at(-1)?.notificationId }),
  };
}

export const feedRoutes: Route[] = [
  signedIn('GET /api/v3/notification-feed', readFeed),
  signedIn('POST /api/v3/notification-feed/seen', ({ world, person, body }) => {
    const seen = new Set(listOf(body.notificationIds).map(textOf));
    // Entries are changed in place, so nothing is stored again, and `||=` never turns a seen entry
    // back to unseen.
    for (const entry of feedOf(world, person)) entry.seen ||= seen.has(entry.notificationId);
    return { success: true };
  }),
  signedIn('DELETE /api/v1/notification', ({ person, body }) => {
    // Only the typed name is lowered, so the match relies on `person.username` being in lower
    // case.
    if (requiredText(body, 'username').toLowerCase() !== person.username) throw notAllowed();
    return { success: true };
  }),
  signedIn('POST /api/v3/users/activities', ({ body }) => {
    requiredText(body, 'event_name');
    return { success: true };
  }),
];
