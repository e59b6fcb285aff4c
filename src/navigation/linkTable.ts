import { decodeText } from '@/core/decodeText';
import { buildValue } from '@/platform/buildConfig';
import { isWebUrl } from '@/platform/links/webUrl';
import type { RouteName } from './routeParams';

export interface LinkedRoute {
  name: RouteName;
  /** A tab of the home, a screen of its own, or something that is rendered over the screens. */
  place: 'tab' | 'page' | 'overlay';
  params: Record<string, string | number> | undefined;
}

/** A segment with a colon is a parameter, optional with a question mark; `url` takes all that follows. */
const table: readonly [pattern: string, place: LinkedRoute['place'], name: RouteName][] = [
  ['photos', 'tab', 'Photos'],
  ['frames', 'tab', 'Frames'],
  ['activity', 'tab', 'Activity'],
  ['me', 'tab', 'Me'],
  ['zyrcast', 'page', 'CastGuide'],
  ['playlist/:playlistId/item/:index', 'page', 'PlaylistContentViewer'],
  ['createplaylist', 'page', 'NewPlaylist'],
  ['playlistmembers/:playlistId', 'page', 'PlaylistMembers'],
  ['framemembers/:frameId', 'page', 'FrameMembers'],
  ['addfriend', 'page', 'AddFriend'],
  ['tips/:section?/:action?', 'page', 'Tips'],
  ['brazecontent/:id/:url?', 'page', 'BrazeContent'],
  ['webview/:url?', 'page', 'WebView'],
  ['playlist/:playlistId/:param?', 'overlay', 'PlaylistLoader'],
  ['playlistinvite/:inviteId', 'overlay', 'PlaylistInviteLoader'],
  ['giftinvite/:contributorCode', 'overlay', 'GiftInviteLoader'],
  ['frame/:frameId/:param?', 'overlay', 'FrameLoader'],
  ['giftsetup', 'overlay', 'GiftSetupLoader'],
];

/** Whether the route looks something up for a link, which leads to another one. */
export const isLinkLoader = (name: string) =>
  table.some(([, place, route]) => place === 'overlay' && route === name);

const numbers = new Set(['playlistId', 'frameId', 'inviteId', 'index']);

/** The parameters of a path that fits the pattern. */
function match(pattern: string, path: string): Record<string, string> | undefined {
  const found: Record<string, string> = {};
  const segments = path.split('/');
  for (const part of pattern.split('/')) {
    const name = /^:(\w+)/.exec(part)?.[1];
    const value = name === 'url' ? segments.splice(0).join('/') : segments.shift();
    if (!name) {
      if (value !== part) return undefined;
    } else if (value) {
      found[name] = value;
    } else if (!part.endsWith('?')) return undefined;
  }
  return segments.length === 0 ? found : undefined;
}

/** A URL inside a path has lost a slash of its scheme, and its own query looks like that of the link. */
function carriedUrl(value: string, query: string): string {
  const url = /^https?:\//i.test(value) ? value + query : decodeText(value);
  return url.includes('://') ? url : url.replace(':/', '://');
}

/** The link of a card names its screen in the query, and the card's id is appended to it. */
function cardPageFields(rest: string): Record<string, string> | undefined {
  if (!/^brazecontent\/params\/?[?&]/.test(rest)) return undefined;
  const fields = [...rest.matchAll(/[?&](id|url)=([^&]+)/g)];
  return Object.fromEntries(fields.map(([, name, value]) => [name, value]));
}

const ownAddresses = () =>
  [`${buildValue('APP_ID')}://`, `${buildValue('APP_DEEPLINK_SCHEME')}://`, buildValue('MOBILE_APP_PAGE_URL')]
    // Without its URL a build has no such page.
    .filter(prefix => prefix !== undefined);

/** What a link opens for a signed-in user; nothing when it is not one of ours. */
export function linkedRoute(link: string): LinkedRoute | undefined {
  const prefix = ownAddresses().find(own => link.startsWith(own));
  if (!prefix) return undefined;
  const rest = link.slice(prefix.length);
  const cardPage = cardPageFields(rest);
  const [, rawPath = '', query = ''] = /^([^?#]*)(\?[^#]*)?/.exec(rest) ?? [];
  const path = rawPath.replace(/\/+/g, '/').replace(/^\/|\/$/g, '');
  for (const [pattern, place, name] of table) {
    const found = (name === 'BrazeContent' && cardPage) || match(pattern, path);
    if (!found) continue;
    const params = Object.fromEntries(
      Object.entries(found).map(([key, value]) => {
        if (key === 'url') return [key, carriedUrl(value, cardPage ? '' : query)];
        return [key, numbers.has(key) ? Number(value) : decodeText(value)];
      }),
    );
    if (typeof params.url === 'string' && !isWebUrl(params.url)) return undefined;
    return { name, place, params: Object.keys(params).length > 0 ? params : undefined };
  }
  return undefined;
}

/** Links reach the application in wrappings of several makers; this unwraps them into the application's own form. */
export function formatUrl(url: string): string {
  const own = `${buildValue('APP_DEEPLINK_SCHEME')}://`;
  const page = buildValue('MOBILE_APP_PAGE_URL');
  const releases = buildValue('TEST_RELEASES_URL');
  const byId = `${buildValue('APP_ID')}://`;
  // Browsers write a scheme in lower case.
  const isById = url.toLowerCase().startsWith(byId.toLowerCase());
  const wrapped = isById ? /[?&]deep_link_id=([^&#]+)/.exec(url)?.[1] : undefined;
  const unwrapped = isById ? byId + url.slice(byId.length) : url;
  const link = wrapped ? decodeText(wrapped.replace(/\+/g, ' ')) : unwrapped;
  if (page && link.startsWith(page)) return own + link.slice(page.length).replace(/^\/+/, '');
  if (releases && link.startsWith(releases)) {
    return own + (/\/releases\/.*\/([^/]*)$/.exec(link)?.[1] ?? 'releases');
  }
  return link;
}
