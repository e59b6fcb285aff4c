import { shallowEqual } from 'fast-equals';
import { useEffect, useRef, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { raisePressShield } from '@/components/dialogs/PressShield';
import { useTextsVersion } from '@/components/shownState';
import { useLastingCallback } from '@/components/useLastingCallback';
import * as types from '@/core/actionTypes';
import i18n from '@/i18n/i18n';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { useShowToastError } from '@/state/notifications/toastHooks';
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

const noCovers: never[] = [];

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
  useTextsVersion();
  const [choice, setChoice] = useState<Record<Group, RowChoice>>({ playlists: noChoice, friends: noChoice });
  const [collapsed, setCollapsed] = useState<Partial<Record<Group, boolean>>>({});
  const isSent = useRef(false);

  function load() {
    dispatch({ type: types.GET_ALBUMS });
    dispatch({ type: types.GET_PLAYLISTS });
    dispatch({ type: types.GET_FRIENDS });
    if (frameId) dispatch({ type: types.GET_SHARED_FRAME_PLAYLISTS, payload: { framePk: frameId } });
  }
  const firstLoad = useRef(load);
  useEffect(() => firstLoad.current(), []);

  const change = (group: Group, next: (before: RowChoice) => RowChoice) =>
    setChoice(before => ({ ...before, [group]: next(before[group]) }));

  /** How many items an album still takes. */
  const roomIn = (playlistId: number) => maxSlides - (counts[playlistId] ?? 0);
  const open = rows.playlists.filter(({ id }) => roomIn(id) > 0);
  const keys = { playlists: open.map(({ id }) => id), friends: rows.friends.map(keyOf) };
  const press = useLastingCallback((row: Destination) => {
    const group = 'username' in row ? 'friends' : 'playlists';
    change(group, before => toggleRow(before, keys[group], keyOf(row)));
  });
  const playlistIds = chosenRows(choice.playlists, keys.playlists);
  const friendIds = chosenRows(choice.friends, keys.friends).map(String);
  const isReady = isConnected && playlistIds.length + friendIds.length > 0;

  const showError = useShowToastError();
  const tellOffline = () => showError(i18n.t('common.noInternetConnection'));

  function send() {
    if (isSent.current) return;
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
      showError(`${tight.name}: ${i18n.t(tl, { limit: maxSlides, remaining })}`);
      return;
    }
    isSent.current = true;
    raisePressShield();
    const resolve = () => {
      if (origin !== 'tabBarAddPhoto') return;
      const chosen = playlists.playlists.filter(({ id }) => playlistIds.includes(id));
      logDestinations(chosen, friendIds.length);
    };
    const reject = () => showError(i18n.t('contents.uploadFailed'));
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
        extraData={choice}
        initialNumToRender={5}
        windowSize={7}
        stickySectionHeadersEnabled={false}
        refreshControl={<RefreshControl refreshing={isLoading} onRefresh={load} />}
        contentContainerStyle={{ paddingBottom }}
        renderSectionHeader={({ section: { group } }) => (
          <DestinationSectionHeader
            tl={group === 'playlists' ? 'playlists.Playlists' : 'friends.Friends'}
            isCollapsed={!!collapsed[group]}
            isAll={choice[group].isAll}
            onPress={() => setCollapsed(before => ({ ...before, [group]: !before[group] }))}
            onPressAll={() => change(group, toggleAll)}
          />
        )}
        renderItem={({ item, index, section: { group } }) => {
          const key = keyOf(item);
          const isPlaylist = !('username' in item);
          return (
            <DestinationRow
              destination={item}
              index={index}
              isChosen={isChosen(choice[group], key)}
              isFull={isPlaylist && roomIn(item.id) <= 0}
              covers={(isPlaylist && thumbnails[item.id]) || noCovers}
              onPress={press}
            />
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
                onPressDisabled={tellOffline}
                testID="newPlaylist"
              />
            </View>
          ) : null
        }
      />
      <FloatingAction>
        <ButtonCTA
          type="extended-fab"
          tl="common.upload"
          disabled={!isReady}
          onPress={send}
          onPressDisabled={isConnected ? undefined : tellOffline}
          testID="Send"
        />
      </FloatingAction>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  footer: { alignItems: 'center', paddingVertical: 16 },
});
