/*
 * Builds a fixed set of marketing cards for a given origin. Short drafts hold what differs between
 * cards, and the last step adds the image address, the times and the common extras. Creation times
 * are the same on every call, whereas expiry and countdowns are worked out from the present
 * moment, so they move along with each request.
 */
import type { ContentCard } from '@/platform/marketing/types';
import { type SceneKind, sceneOf } from '../media/scenes';

const DAY_SECONDS = 86_400;
/**
 * Has to be the scheme under which the application opens links, since the `page` address below is
 * built with it.
 */
const LINK_SCHEME = process.env.APP_DEEPLINK_SCHEME ?? 'lumora';
// Fixed, since the tips banner comes back whenever a newer tip is there.
const CAMPAIGN_START = Date.UTC(2026, 0, 5) / 1000;

/**
 * Extras hold strings only, so numbers and switches are written as '1' or 'true'. A draft without
 * a picture ends up with an empty `image`.
 */
type Draft = [id: string, title: string, picture: SceneKind | undefined, extras: Record<string, string>];

/** A local date and time, as the countdown of a card is written. */
function inDays(days: number) {
  const end = new Date(Date.now() + days * DAY_SECONDS * 1000);
  // `toISOString` prints UTC, so the offset is taken off first to make it print the server's local
  // time. At UTC+2 the offset is -120, which moves 10:30 to 12:30. The cut after 16 characters
  // drops the seconds and the zone, as in 2026-03-01T12:30.
  return new Date(end.getTime() - end.getTimezoneOffset() * 60_000).toISOString().slice(0, 16);
}

/**
 * The position of a draft matters: its index is added to the creation time, so a later draft
 * counts as newer. The first gets the start itself and the ninth gets start + 8. Putting a draft
 * in the middle shifts the times of all that follow.
 */
function drafts(origin: string): Draft[] {
  const shop = `${origin}/pages/en/shop.html`;
  // The inner address is encoded as a whole, or its own punctuation could be read as part of the
  // outer link.
  const page = `${LINK_SCHEME}://brazecontent/params?url=${encodeURIComponent(`${origin}/cards/better-photos`)}`;
  // Spread first into the high-focus drafts, so that a draft can replace a value, as two of them
  // do with `close-colour`.
  const banner = { type: 'high-focus', 'close-colour': '#24343C' };
  // Banners and promotions are 'high-focus', the footer is 'low-focus' and tips carry no `type`.
  // Template numbers repeat across these groups, '4' for a promotion and for the footer, so a
  // number means something only together with the type. The marked words in the sub-text of
  // `promotion-code` repeat the keys `code` and `countdown-end` of the same draft.
  return [
    ['banner-picture', 'Autumn on your frame', 'autumn', { ...banner, template: '1', 'click-url': shop }],
    [
      'banner-backdrop',
      'Better photos after dark',
      'aurora',
      {
        ...banner,
        template: '2',
        category: 'GUIDE',
        theme: '#A7DCE8',
        'sub-text': 'Five things to try tonight',
        'main-text-colour': '#FFFFFF',
        'sub-text-colour': '#FFFFFF',
        'background-colour': '#0B1B2B',
        'close-colour': '#FFFFFF',
        'click-url': page,
        'brazecontent-title': 'true',
      },
    ],
    [
      'banner-basic',
      'A second frame for less',
      'flowers',
      {
        ...banner,
        template: '3',
        category: 'SALE',
        theme: '#B3261E',
        'sub-text': 'For the kitchen or the office',
        'countdown-end': inDays(2),
        'countdown-type': 'd',
        'click-url': shop,
      },
    ],
    [
      'promotion-code',
      'A fifth off every print',
      'beach',
      {
        ...banner,
        template: '4',
        'album-nav': 'shared,offer',
        'hide-banner': 'false',
        'close-colour': '#FFFFFF',
        category: 'PRINTS',
        theme: '#09819C',
        'sub-text': 'Enter <0>code</0> at the checkout before <1>countdown-end</1>.',
        code: 'PRINT20',
        'countdown-end': inDays(1),
        'button-1': 'Shop now',
        'button-1-url': shop,
        'button-2': 'Read more',
        'button-2-url': page,
        'button-layout': 'horizontal',
        'footer-text': 'One code for each order.',
        'text-align': 'center',
      },
    ],
    [
      'promotion-events',
      'Collect the photos of your guests',
      'balloons',
      {
        ...banner,
        template: '5',
        'album-nav': 'event',
        label: 'NEW',
        category: 'EVENTS',
        theme: '#09819C',
        'sub-text': 'One code on the table, and every photo of the evening is in your album.',
        'link-url': page,
      },
    ],
    [
      'footer-gift',
      'Give a frame',
      'meadow',
      {
        type: 'low-focus',
        template: '4',
        'album-nav': 'all,legacy,offer',
        'image-layout': 'left',
        'close-colour': '#24343C',
        'sub-text': 'Fill it with photos before it arrives.',
        'button-1': 'See frames',
        'button-1-url': shop,
      },
    ],
    [
      'tip-light',
      'Find the soft light',
      'sunset',
      {
        category: 'TAKING PHOTOS',
        theme: '#09819C',
        label: 'TIP OF THE DAY',
        'sub-text': 'The hour before sunset flatters every face.',
        'link-url': page,
        'brazecontent-title': 'true',
        'background-colour': '#FCE5AD',
      },
    ],
    [
      'tip-sleep',
      'Let your frame sleep',
      'city',
      {
        template: '3',
        category: 'FRAMES',
        theme: '#09819C',
        'sub-text': 'Set a schedule in its settings',
        'click-url': page,
      },
    ],
    [
      'tip-email',
      'Send photos by e-mail',
      undefined,
      {
        template: '5',
        label: 'DID YOU KNOW',
        'sub-text': 'Your user name is an address that friends can write to.',
        'link-url': page,
      },
    ],
  ];
}

/** Banners, promotions, a footer and tips, with every template among them. */
export const campaignCards = (origin: string): ContentCard[] =>
  drafts(origin).map(([id, title, picture, extras], index) => ({
    id,
    title,
    image: picture ? `${origin}/cards/pictures/${sceneOf(picture, 0)}.jpg` : '',
    created: CAMPAIGN_START + index,
    expiresAt: Math.floor(Date.now() / 1000) + 30 * DAY_SECONDS,
    extras: { canvas: 'seasons', variant: 'a', card: id, ...extras },
  }));
