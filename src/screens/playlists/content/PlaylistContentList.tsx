/*
 * Wraps `ContentList` with the loading of its items: first content, polls, refreshes and further
 * pages. What is drawn comes from the props `page` and `count`, while the effects and callbacks
 * dispatch the actions that load. `mayReplace` is the common guard for polls and for refreshes
 * asked for from elsewhere; a pull by the user goes straight to `refresh` and is disabled during
 * selecting or dragging. The pager supplies the handler for the list's end, its threshold and the
 * footer.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ContentList, type ContentListProps } from '@/components/contentList/ContentList';
import { getPageSize } from '@/components/contentList/contentPaging';
import { ListThumbnailPlaceholder } from '@/components/contentList/ListThumbnailPlaceholder';
import * as types from '@/core/actionTypes';
import { kindOf } from '@/core/failure';
import { readFirstItems } from '@/core/playlists/readFirstItems';
import type { PlaylistContentPage, PlaylistSlide } from '@/core/records/playlistRecords';
import { steadyNow } from '@/core/steadyNow';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { screenWidth } from '@/platform/screenSize';
import { usePlaylistPager } from '@/screens/playlists/shared/usePlaylistPager';
import { useToast } from '@/state/notifications/toastHooks';
import { useAppDispatch } from '@/state/useAppDispatch';
import { PlaylistEmpty } from './PlaylistEmpty';
import { useAwaitedCount } from './useAwaitedCount';
import { useContentPolls } from './useContentPolls';
import { useFirstContent } from './useFirstContent';
import { useListAskedToRefresh } from './useListAskedToRefresh';
import { useMarkSeen } from './useMarkSeen';

/**
 * Props that the list sets itself. They are taken out of its interface so that the type checker
 * refuses them, as a caller's value would be overridden after the spread.
 */
type OwnProps =
  | 'keyExtractor'
  | 'refreshControl'
  | 'onEndReached'
  | 'onEndReachedThreshold'
  | 'outdated'
  | 'onMomentumScrollEnd'
  | 'ListEmptyComponent'
  | 'ListFooterComponent';

interface PlaylistContentListProps extends Omit<ContentListProps<PlaylistSlide>, OwnProps> {
  playlistId: number;
  type: string | undefined;
  /** As the playlist's record has it; absent while that is not known. */
  count: number | undefined;
  page: PlaylistContentPage | undefined;
  progressViewOffset?: number;
}

/**
 * Measured from below the list header: on a screen 390 wide with a header of 120, the list counts
 * as deep from 130 + 200 + 120 = 450.
 */
const NEAR_TOP = screenWidth / 3 + 200;
/**
 * In milliseconds, counted from the start of the refresh: an answer after 400 leaves the spinner
 * for another 1200, one after 2000 adds no wait.
 */
const SHORTEST_SPINNER = 1600;

/**
 * An index names a place and not a photo, so it moves to another slide when the order changes; it
 * serves only slides without an id.
 */
const keyOfSlide = ({ uniqueHtmlId }: PlaylistSlide, index: number) => uniqueHtmlId ?? String(index);

/** Photos that are known of or on their way have their places already. */
function EmptyList({
  playlistId,
  type,
  count,
}: Pick<PlaylistContentListProps, 'playlistId' | 'type' | 'count'>) {
  // The larger number wins and the two are not added: 3 awaited and a count of 10 give 10 places.
  // Only when both are 0 does the message for an empty playlist appear.
  const expected = Math.max(useAwaitedCount(playlistId), count ?? 0);
  return expected ? (
    <ListThumbnailPlaceholder count={expected} />
  ) : (
    <PlaylistEmpty type={type} count={count} />
  );
}

/** The items of one playlist, and everything about getting them. */
export function PlaylistContentList(props: PlaylistContentListProps) {
  const { playlistId, type, count, page, progressViewOffset, style, ...grid } = props;
  // Read here without being taken out of `grid`, because `ContentList` needs them as well.
  const { scroll, listHeaderHeight, selectMode, dragMode } = grid;
  const dispatch = useAppDispatch();
  const toast = useToast();
  const [refreshing, setRefreshing] = useState(false);
  const ownScroll = useSharedValue(0);
  // Hooks cannot be called conditionally, so a value of its own is made even when the caller
  // brings one.
  const position = scroll ?? ownScroll;
  const isBusy = !!selectMode || !!dragMode;

  useFirstContent(playlistId, type);
  useMarkSeen(playlistId);

  // The photos of a connected album may come after its screen has opened.
  const lacksPhotos = !!count && page?.slides?.length === 0;
  // Runs when the record counts items but the loaded page has none; a page that is still absent
  // does not qualify. As the dependency is a boolean, a count that goes from 5 to 6 does not send
  // the request again.
  useEffect(() => {
    if (lacksPhotos) dispatch(readFirstItems(playlistId));
  }, [dispatch, lacksPhotos, playlistId]);

  const [isDeep, setIsDeep] = useState(false);
  useAnimatedReaction(
    () => position.value >= NEAR_TOP + (listHeaderHeight?.value ?? 0),
    (now, before) => {
      // The reaction runs on the UI thread, so the setter has to be scheduled on the JavaScript
      // thread. Comparing with the previous result limits this to the first run and to crossings
      // of the threshold; otherwise scrolling would keep scheduling updates.
      if (now !== before) scheduleOnRN(setIsDeep, now);
    },
  );

  // After a first page the others are read anew, which must not happen to somebody who looks at a later one.
  const mayReplace = useCallback(() => !isBusy && !isDeep, [isBusy, isDeep]);
  useContentPolls({ playlistId, mayPoll: mayReplace });

  // Asks for the first page again, from offset 0. Only this request governs the spinner, through
  // `resolve` and `reject`; the likes and names are requested alongside and nothing waits for
  // them.
  const refresh = useCallback(
    (onFailure?: (reason: unknown) => void) => {
      const started = steadyNow();
      // Both outcomes pass through here, so the spinner also ends after a failure.
      const settle = () => {
        setTimeout(() => setRefreshing(false), Math.max(0, SHORTEST_SPINNER - (steadyNow() - started)));
      };
      function reject(reason: unknown) {
        settle();
        onFailure?.(reason);
        // The album may have been taken away; its screen closes when the list lacks it.
        dispatch({ type: types.GET_PLAYLISTS });
      }
      setRefreshing(true);
      dispatch({
        type: types.GET_PLAYLIST_CONTENT,
        key: 'playlistContent_refresh',
        payload: { playlistId, offset: 0, size: getPageSize(), resolve: settle, reject },
      });
      dispatch({ type: types.GET_PLAYLIST_LIKES, payload: { playlistId } });
      dispatch({ type: types.GET_SOCIAL_NAMES });
    },
    [dispatch, playlistId],
  );
  const { tryRefresh } = useListAskedToRefresh({ onRefresh: refresh, shouldRefresh: mayReplace });
  // A refusal is told by the screen, which closes when the album is gone.
  const sayIfLost = (reason: unknown) => kindOf(reason) !== 'refused' && toast.fail(reason);

  // The page size is worked out from the offset of the page at hand, unlike in `refresh`, which
  // takes the size without an offset.
  const pager = usePlaylistPager({ playlistId, page, size: getPageSize(page?.offset) });
  return (
    <ContentList
      {...grid}
      scroll={position}
      keyExtractor={keyOfSlide}
      style={[styles.list, style]}
      refreshControl={
        <RefreshControl
          refreshing={refreshing}
          onRefresh={() => refresh(sayIfLost)}
          enabled={!isBusy}
          progressViewOffset={progressViewOffset}
        />
      }
      onMomentumScrollEnd={tryRefresh}
      outdated={page?.outdated}
      onEndReached={pager.loadMore}
      onEndReachedThreshold={pager.nearness(2)}
      ListFooterComponent={pager.footer}
      ListEmptyComponent={<EmptyList playlistId={playlistId} type={type} count={count} />}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
