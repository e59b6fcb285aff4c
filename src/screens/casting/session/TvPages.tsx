/*
 * Turns a list of TV tokens into swipeable pages of options. The carousel scrolls vertically
 * together with the children above it, while the page indicator stays fixed below. Swiping reports
 * the token of the new page to the parent.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useCarousel } from '@/components/carousel/useCarousel';
import { Option } from '../options/Option';

interface TvPagesProps {
  tokens: readonly string[];
  firstToken: string;
  playlistId: number;
  disabled: boolean;
  onTokenChange: (token: string) => void;
  /** Scrolls with the options, above them. */
  children?: ReactNode;
}

/** The options of each TV, one page a TV. */
export function TvPages({ tokens, firstToken, playlistId, disabled, onTokenChange, children }: TvPagesProps) {
  // A firstToken missing from the list gives -1, which is raised to 0 so that the carousel opens
  // on the first page.
  const { CarouselComponent, PageIndicatorComponent } = useCarousel({
    data: tokens,
    initialIndex: Math.max(0, tokens.indexOf(firstToken)),
    hasTapEvent: false,
    renderItem: token => <Option token={token} playlistId={playlistId} disabled={disabled} />,
    // An index outside the list is reported as the empty text, which the parent takes as a wish to
    // scan again.
    onPageChange: page => onTokenChange(tokens[page] ?? ''),
  });
  return (
    <>
      <ScrollView bounces={false} tabIndex={disabled ? 0 : undefined}>
        {children}
        {CarouselComponent}
      </ScrollView>
      {PageIndicatorComponent}
    </>
  );
}
