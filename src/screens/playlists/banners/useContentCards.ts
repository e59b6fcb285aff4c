import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { ContentCard } from '@/core/records/notificationRecords';
import type { PlaylistTag } from '@/screens/playlists/tab/playlistFilters';
import type { CardsByPage } from '@/state/notifications/brazeSlice';
import type { RootState } from '@/state/rootState';
import {
  selectBrazeBanners,
  selectBrazePlaylists,
  selectBrazePromos,
  selectBrazeTips,
  selectUserClosedAdBanner,
} from '@/state/selectors';

/** A page of the Photos tab, or the page of offers. */
export type CardFilter = PlaylistTag | 'offer';

export interface ContentCards {
  promos: ContentCard[];
  banners: ContentCard[];
  /** The time of the newest tip: a closed tips banner comes back with the next one. */
  tipsBannerId: number | undefined;
  footers: ContentCard[];
}

const NONE: ContentCard[] = [];

const hidesBanners = ({ extras }: ContentCard) => (extras?.['hide-banner'] ?? 'true') === 'true';

const useCardsOf = (select: (state: RootState) => CardsByPage, filter: CardFilter) =>
  useSelector((state: RootState) => {
    const pages = select(state);
    const cards = Array.isArray(pages) ? undefined : pages[filter];
    return cards?.length ? cards : NONE;
  });

/** The cards of one page that the user has not closed. */
export function useContentCards(filter: CardFilter): ContentCards {
  const closed = useSelector(selectUserClosedAdBanner);
  const allPromos = useCardsOf(selectBrazePromos, filter);
  const allBanners = useCardsOf(selectBrazeBanners, filter);
  const allFooters = useCardsOf(selectBrazePlaylists, filter);
  const newestTip = useSelector((state: RootState) =>
    filter === 'all' ? Math.max(0, ...selectBrazeTips(state).map(({ created }) => created)) : 0,
  );
  return useMemo(() => {
    const isOpen = (id: string | number) => closed?.[id] !== true;
    const open = (cards: ContentCard[]) => cards.filter(({ id }) => isOpen(id));
    const promos = open(allPromos);
    const hasBanners = !promos.some(hidesBanners);
    return {
      promos,
      banners: hasBanners ? open(allBanners) : NONE,
      tipsBannerId: hasBanners && newestTip && isOpen(newestTip) ? newestTip : undefined,
      footers: open(allFooters),
    };
  }, [closed, allPromos, allBanners, allFooters, newestTip]);
}

export const hasCards = ({ promos, banners, tipsBannerId, footers }: ContentCards) =>
  tipsBannerId !== undefined || promos.length + banners.length + footers.length > 0;
