import { shallowEqual } from 'fast-equals';
import { type ReactElement, useEffect, useRef, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { useViewState, ViewState } from '@/components/contentList/viewState';
import { usePull } from '@/components/loader/usePull';
import * as types from '@/core/actionTypes';
import { useTranslate } from '@/i18n/useTranslate';
import { raisePressShield } from '@/kit/modals/PressShield';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import {
  selectIsConnected,
  selectPlaylistContentCount,
  selectPlaylistMaxSlides,
  selectPlaylistThumbnail,
} from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { type Destination, DestinationRow } from './DestinationRow';
import { DestinationSectionHeader } from './DestinationSectionHeader';
import { selectDestinationRows } from './destinationRows';
import { FloatingAction, useRoomForAction } from './FloatingAction';
import { logDestinations } from './logDestinations';
import {
  chosenRows,
  isChosen,
  noChoice,
  type RowChoice,
  type RowKey,
  toggleAll,
  toggleRow,
} from './rowChoice';

type Group = 'playlists' | 'friends';
type Choice = Readonly<Record<Group, RowChoice>>;

interface FollowsChoiceProps<Part> {
  choice: ViewState<Choice>;
  select: (choice: Choice) => Part;
  children: (part: Part) => ReactElement;
}

/** The piece of the screen that depends on one part of the choice; a tick renders nothing else. */
const FollowsChoice = <Part,>({ choice, select, children }: FollowsChoiceProps<Part>) =>
  children(useViewState(choice, select));

const keyOf = (row: Destination): RowKey => ('username' in row ? row.username : row.id);

const selectIsLoading = ({ playlists, albums, friends }: RootState) =>
  playlists.meta.loading || albums.meta.loading || friends.meta.loading;

/** Any number of albums and friends to send the exported photos to. */
export function Destinations() {
  const params = useRouteParams<'Destinations'>();
  const { items = [], filterByFrame, frameId = 0, origin, onSend } = params;
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const navigation = useAppNavigation();
  const paddingBottom = useRoomForAction();
  const isConnected = useSelector(selectIsConnected);
  const isLoading = useSelector(selectIsLoading);
  const thumbnails = useSelector(selectPlaylistThumbnail);
  const counts = useSelector(selectPlaylistContentCount);
  const maxSlides = useSelector(selectPlaylistMaxSlides);
  const rows = useSelector((state: RootState) => selectDestinationRows(state, params), shallowEqual);
  const t = useTranslate();
  const [choice] = useState(() => new ViewState<Choice>({ playlists: noChoice, friends: noChoice }));
  const [collapsed, setCollapsed] = useState<Partial<Record<Group, boolean>>>({});
  const isSent = useRef(false);

  function load() {
    dispatch({ type: types.GET_ALBUMS });
    const reading = dispatchPromise({ type: types.GET_PLAYLISTS }, dispatch);
    dispatch({ type: types.GET_FRIENDS });
    if (frameId) dispatch({ type: types.GET_SHARED_FRAME_PLAYLISTS, payload: { framePk: frameId } });
    return reading;
  }
  const firstLoad = useRef(load);
  useEffect(() => void firstLoad.current().catch(() => undefined), []);
  const { onRefresh } = usePull(load);

  const change = (group: Group, next: (before: RowChoice) => RowChoice) =>
    choice.set({ ...choice.value, [group]: next(choice.value[group]) });

  /** How many items an album still takes. */
  const roomIn = (playlistId: number) => maxSlides - (counts[playlistId] ?? 0);
  const open = rows.playlists.filter(({ id }) => roomIn(id) > 0);
  const keys = { playlists: open.map(({ id }) => id), friends: rows.friends.map(keyOf) };
  const hasReceivers = (chosen: Choice) =>
    keys.playlists.some(key => isChosen(chosen.playlists, key)) ||
    keys.friends.some(key => isChosen(chosen.friends, key));

  const toast = useToast();

  function send() {
    if (isSent.current) return;
    const playlistIds = chosenRows(choice.value.playlists, keys.playlists);
    const friendIds = chosenRows(choice.value.friends, keys.friends).map(String);
    const { albums, playlists } = getState();
    const albumId = params.albumId ?? albums.defaultAlbumId;
    if (onSend) {
      onSend({ playlistIds, friendIds, albumId });
      return;
    }
    if (items.length === 0) return;
    const tight = open.find(({ id }) => playlistIds.includes(id) && roomIn(id) < items.length);
    if (tight) {
      const remaining = roomIn(tight.id);
      const tl = remaining === 1 ? 'playlists.onlyOneRemainingAdded' : 'playlists.onlyXRemainingAdded';
      toast.fail(`${tight.name}: ${t(tl, { limit: maxSlides, remaining })}`);
      return;
    }
    isSent.current = true;
    raisePressShield();
    const resolve = () => {
      if (origin !== 'tabBarAddPhoto') return;
      const chosen = playlists.playlists.filter(({ id }) => playlistIds.includes(id));
      logDestinations(chosen, friendIds.length);
    };
    const reject = () => toast.fail(t('contents.uploadFailed'));
    dispatch({
      type: types.UPLOAD_ITEMS,
      payload: { items, playlistIds, friends: friendIds, albumId, resolve, reject },
    });
    if (frameId) navigation.navigate('FrameAllPlaylistContent', { frameId });
    else navigation.popToTop();
    dispatch({ type: types.CLEAR_SELECTED_ASSETS });
  }

  function createPlaylist() {
    navigation.navigate('CreatePlaylist', {
      onFinishCreatePlaylist(id: number) {
        change('playlists', before =>
          isChosen(before, id) ? before : { ...before, keys: new Set([...before.keys, String(id)]) },
        );
        navigation.returnTo('Destinations');
      },
    });
  }

  const sections = (['playlists', 'friends'] as const)
    .filter(group => group === 'playlists' || rows.friends.length > 0)
    .map(group => ({ group, data: collapsed[group] ? [] : (rows[group] as Destination[]) }));

  return (
    <View style={styles.page}>
      <SectionList<Destination, { group: Group }>
        sections={sections}
        keyExtractor={row => String(keyOf(row))}
        initialNumToRender={5}
        windowSize={7}
        stickySectionHeadersEnabled={false}
        refreshControl={<RefreshControl refreshing={isLoading} onRefresh={onRefresh} />}
        contentContainerStyle={{ paddingBottom }}
        renderSectionHeader={({ section: { group } }) => (
          <FollowsChoice choice={choice} select={chosen => chosen[group].isAll}>
            {isAll => (
              <DestinationSectionHeader
                tl={group === 'playlists' ? 'playlists.Playlists' : 'friends.Friends'}
                isCollapsed={!!collapsed[group]}
                isAll={isAll}
                onPress={() => setCollapsed(before => ({ ...before, [group]: !before[group] }))}
                onPressAll={() => change(group, toggleAll)}
              />
            )}
          </FollowsChoice>
        )}
        renderItem={({ item, index, section: { group } }) => {
          const key = keyOf(item);
          const isPlaylist = !('username' in item);
          return (
            <FollowsChoice choice={choice} select={chosen => isChosen(chosen[group], key)}>
              {isMarked => (
                <DestinationRow
                  destination={item}
                  index={index}
                  isChosen={isMarked}
                  isFull={isPlaylist && roomIn(item.id) <= 0}
                  covers={(isPlaylist && thumbnails[item.id]) || []}
                  onPress={() => change(group, before => toggleRow(before, keys[group], key))}
                />
              )}
            </FollowsChoice>
          );
        }}
        renderSectionFooter={({ section: { group } }) =>
          group === 'playlists' && !filterByFrame ? (
            <View style={styles.footer}>
              <ButtonCTA
                type="elevated"
                size="medium"
                tl="playlists.newPlaylist"
                iconName="plus-thick-small"
                disabled={!isConnected}
                onPress={createPlaylist}
                onPressDisabled={toast.offline}
                testID="newPlaylist"
              />
            </View>
          ) : null
        }
      />
      <FloatingAction>
        <FollowsChoice choice={choice} select={hasReceivers}>
          {isReady => (
            <ButtonCTA
              type="extended-fab"
              tl="common.upload"
              disabled={!isReady || !isConnected}
              onPress={send}
              onPressDisabled={isConnected ? undefined : toast.offline}
              testID="Send"
            />
          )}
        </FollowsChoice>
      </FloatingAction>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  footer: { alignItems: 'center', paddingVertical: 16 },
});
