/*
 * Lays out a list row for one playlist on top of TallRow, with a cover on the left, a title and a
 * line of counts in the middle, and the last Actions child on the right. The cover is the first
 * thumbnail, or an icon on a plain tile when there is none. Whether the playlist is full is worked
 * out once and drives both the colour of the count and the extra label.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { ContentCount } from '@/kit/display/ContentCount';
import { Thumbnail } from '@/kit/display/Thumbnail';
import { LumoraIcon, type LumoraIconProps } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';
import { Label } from '@/kit/text/Label';
import { TextService } from '@/kit/text/textService';
import { color } from '@/kit/theme/colorPalette';
import { lastOfKind } from './slotChildren';
import { Actions, Line1, Line2, SelectedMark, TallRow } from './tableCellPieces';

interface TableCellPlaylistProps extends ViewProps {
  playlist: {
    name?: string;
    count?: number;
    /**
     * Left undefined, the playlist has no limit and does not become full.
     */
    maxSlides?: number;
    frames?: readonly unknown[];
    thumbs?: readonly { url?: string; rotation?: number }[];
    type?: string;
  };
  selected?: boolean;
  showFrameCount?: boolean;
  renderLabels?: () => ReactNode;
  dynamicPlaylistLabel?: () => ReactNode;
  /**
   * Spread last over the icon that stands in for a missing cover, so these win over its name,
   * colour, size and red dot.
   */
  emptyIconProps?: Partial<LumoraIconProps>;
  /** In place of the name. */
  titleComponent?: ReactNode;
  showEmailIcon?: boolean;
  showFavoritesIcon?: boolean;
  renderRedDot?: (width?: number) => ReactNode;
}

/** A playlist in a list. */
export function TableCellPlaylist(props: TableCellPlaylistProps) {
  const {
    playlist,
    selected,
    showFrameCount,
    renderLabels,
    dynamicPlaylistLabel,
    emptyIconProps,
    ...others
  } = props;
  const { titleComponent, showEmailIcon, showFavoritesIcon, renderRedDot, children, ...rest } = others;
  // `count` is the number shown beside the photo icon, while `frames` matters just for its length.
  // Both fall back to nothing, so a playlist without them shows 0.
  const { count = 0, maxSlides, frames = [], type } = playlist;
  const thumb = playlist.thumbs?.[0];
  // The limit itself already counts as full: with `maxSlides` 100, a count of 99 is not full and
  // 100 is. The check is against undefined, so a limit of 0 makes even an empty playlist full.
  const isFull = maxSlides !== undefined && count >= maxSlides;
  // Full wins over selected, so the count of a selected full playlist is yellow while its name is
  // blue.
  const countColor = isFull ? 'yellow' : selected ? 'blue' : undefined;
  // Yields an icon name or a falsy value, which becomes 'playlist' below. The type alone is not
  // enough: an 'email' playlist without `showEmailIcon` gets the ordinary icon.
  const special =
    type === 'email' && showEmailIcon ? 'email' : type === 'favourite' && showFavoritesIcon && 'like';
  return (
    <TallRow
      {...rest}
      left={
        <View style={styles.slot}>
          {thumb ? (
            <Thumbnail
              source={{ uri: thumb.url }}
              transform={[{ rotate: `${thumb.rotation ?? 0}deg` }]}
              renderRedDot={renderRedDot}
              style={styles.cover}
            />
          ) : (
            <View style={[styles.cover, styles.empty]}>
              <LumoraIcon
                name={special || 'playlist'}
                testID="Playlist"
                color="mistBlue03"
                size={32}
                renderRedDot={renderRedDot}
                {...emptyIconProps}
              />
            </View>
          )}
          {selected && <SelectedMark style={styles.mark} />}
        </View>
      }
      lines={
        <>
          {titleComponent ?? (
            <Line1>
              <KitText color={selected ? 'blue' : undefined}>{playlist.name}</KitText>
            </Line1>
          )}
          <Line2>
            {renderLabels?.()}
            <ContentCount
              counts={[
                { icon: 'photo-small', text: count, color: countColor },
                ...(showFrameCount ? [{ icon: 'frame-small', text: frames.length } as const] : []),
              ]}
            />
            {dynamicPlaylistLabel?.()}
            {isFull && (
              <Label size="small" labelColor="yellow" style={styles.full}>
                <KitText>{TextService.texts.playlistFull}</KitText>
              </Label>
            )}
          </Line2>
        </>
      }
      actions={lastOfKind(children, Actions)}
    />
  );
}

/**
 * The cover of 70 sits at the right of the 84 wide slot, 4 below its top. The mark starts at the
 * very top, so it rises a little above the cover.
 */
const styles = StyleSheet.create({
  slot: { width: 84, height: 80, alignItems: 'flex-end' },
  cover: { width: 70, height: 70, marginTop: 4, borderRadius: 4 },
  empty: { alignItems: 'center', justifyContent: 'center', backgroundColor: color.mistBlue01 },
  mark: { top: 0, right: 8 },
  full: { marginLeft: 4 },
});
