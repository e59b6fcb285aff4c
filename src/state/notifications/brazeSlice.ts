/*
 * Sorts each delivery of Braze content cards into banners, promos and playlists by page, plus one
 * list of tips. An update rebuilds the whole state from its cards, so nothing of the previous
 * delivery remains. Between updates, the expiry action filters the sorted lists against the clock.
 * Logout returns to the empty start.
 */
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { ownEntry } from '@/core/ownEntry';
import type { ContentCard } from '@/core/records/notificationRecords';

const VISIBILITY_BANNERS = 'high-focus';
const VISIBILITY_PLAYLISTS = 'low-focus';
/** @public */
export const VISIBILITY_TIPS = 'tips';

/** By page of the Photos tab; empty lists until the first cards arrive. */
export type CardsByPage = Record<string, ContentCard[]> | [];

export interface BrazeState {
  /** In ms, cut to the whole second. */
  lastUpdate: number;
  /** Every card of the last update, to open one by its id. */
  card?: Record<string, ContentCard>;
  /** The last update by creation, the first card of each title. */
  contentCards?: ContentCard[];
  banners: CardsByPage;
  promos: CardsByPage;
  playlists: CardsByPage;
  tips: ContentCard[];
}

const initialState: BrazeState = { lastUpdate: 0, banners: [], promos: [], playlists: [], tips: [] };

const pages = ['all', 'standard', 'dynamic', 'shared', 'event', 'legacy', 'offer'];

/**
 * Builds fresh lists for each call, because sorting then assigns into the record; a shared one
 * would leak cards between groups and updates.
 */
const createEmptyContent = (): Record<string, ContentCard[]> =>
  Object.fromEntries(pages.map(page => [page, []]));

const wholeSecond = () => Math.floor(Date.now() / 1000) * 1000;

function firstOfEachTitle(cards: ContentCard[]) {
  const seen = new Set<string | undefined>();
  // Copied first because `sort` works in place. Cards without a title share the key undefined, so
  // only the oldest of them stays.
  return [...cards]
    .sort((one, other) => one.created - other.created)
    .filter(({ title }) => !seen.has(title) && seen.add(title));
}

function sortItemByVisibility(cards: ContentCard[]): BrazeState {
  const banners = createEmptyContent();
  const promos = createEmptyContent();
  const playlists = createEmptyContent();
  const tips: ContentCard[] = [];
  for (const card of cards) {
    const { type, template, 'album-nav': chosenPages } = card.extras ?? {};
    // Going through Number makes 4, '4' and '04' equal; a missing template becomes 'NaN' and is no
    // promo.
    const isPromo = ['4', '5'].includes(String(Number(template)));
    const groups = { [VISIBILITY_BANNERS]: isPromo ? promos : banners, [VISIBILITY_PLAYLISTS]: playlists };
    const group = ownEntry(groups, type);
    if (!group) {
      tips.push(card);
      continue;
    }
    // 'shared, event,shared' gives the pages shared and event, once each. Without a choice the
    // card goes to every known page.
    for (const page of new Set(chosenPages?.split(',').map(name => name.trim()) ?? pages)) {
      // Assigning to `__proto__` would swap the record's prototype instead of adding a page. Other
      // unknown names get a list of their own.
      if (page !== '__proto__') group[page] = [...(ownEntry(group, page) ?? []), card];
    }
  }
  return {
    lastUpdate: wholeSecond(),
    card: Object.fromEntries(cards.map(card => [card.id, card])),
    contentCards: firstOfEachTitle(cards),
    banners,
    promos,
    playlists,
    tips,
  };
}

function removeExpired(state: BrazeState): BrazeState {
  const now = Math.floor(Date.now() / 1000);
  // Below 0: never.
  const isValid = ({ expiresAt }: ContentCard) => {
    // Compared in seconds. An end that cannot be parsed gives NaN, fails both comparisons and
    // drops the card, as does 0.
    const end = Number.parseInt(String(expiresAt), 10);
    return end < 0 || end > now;
  };
  const validateExpire = (cards: ContentCard[]) => (cards.length === 0 ? cards : cards.filter(isValid));
  const sweep = (cards: CardsByPage): CardsByPage =>
    Array.isArray(cards)
      ? cards
      : Object.fromEntries(Object.entries(cards).map(([page, list]) => [page, validateExpire(list)]));
  // `card` and `contentCards` carry over unfiltered, so an expired card can still be found by its
  // id.
  return {
    ...state,
    banners: sweep(state.banners),
    promos: sweep(state.promos),
    playlists: sweep(state.playlists),
    tips: validateExpire(state.tips),
    lastUpdate: wholeSecond(),
  };
}

export function braze(state: BrazeState = initialState, action: Action): BrazeState {
  switch (action.type) {
    case types.UPDATE_BRAZE_CONTENT_CARDS:
      return sortItemByVisibility(action.payload);
    case types.MONITOR_EXPIRED_BRAZE_ITEMS:
      return removeExpired(state);
    case types.LOGOUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
}
