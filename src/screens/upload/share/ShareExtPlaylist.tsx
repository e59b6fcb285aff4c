import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { HeaderButton } from '@/components/headers/HeaderButton';
import { useLargeText } from '@/components/shownState';
import { NText } from '@/components/text/NText';
import { useHardwareBack } from '@/components/useHardwareBack';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { Translate } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { useLastingCallback } from '@/kit/useLastingCallback';
import { shareExtensionHost } from '@/platform/shareExtensionHost';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectFriends, selectFriendsLoading, selectPlaylists } from '@/state/selectors';
import { type ReceiverId, ReceiverRow } from './ReceiverRow';
import { HeaderAction, ShareHeader } from './ShareHeader';
import { ShareProgress } from './ShareProgress';
import type { ShareRoutes } from './shareRoutes';
import { alertAndClose } from './useSharedItems';
import { useShareUpload } from './useShareUpload';

interface Receiver {
  id: ReceiverId;
  name: string;
}

const selectIsLoading = (state: RootState) => selectFriendsLoading(state) || state.playlists.meta.loading;

function countTitle(t: Translate, albums: number, friends: number) {
  const count = albums + friends;
  if (friends === 0 && albums > 0) return t('contents.navHeaderNSelectedPlaylist', { count });
  if (albums === 0 && friends > 0) return t('contents.navHeaderNSelectedFriend', { count });
  return t('contents.navHeaderNSelectedReceivers', { count });
}

/** Where the shared items go: any of the user's albums and friends. */
export function ShareExtPlaylist({ navigation }: NativeStackScreenProps<ShareRoutes, 'ShareExtPlaylist'>) {
  const t = useTranslate();
  const { dispatch } = useStore<RootState, Action>();
  const toast = useToast();
  const largeText = useLargeText();
  const albums = (useSelector(selectPlaylists) ?? [])
    .filter(({ type }) => type === 'normal')
    .sort((a, b) => b.id - a.id);
  const friends = (useSelector(selectFriends) ?? []).filter(({ status }) => status === 'success');
  const [hasAlbums, setHasAlbums] = useState(false);
  const isLoading = useSelector(selectIsLoading);
  const [chosen, setChosen] = useState<ReceiverId[]>([]);
  const upload = useShareUpload();
  // The captions would let what is on its way be sent once more.
  const isSent = upload.stage !== 'idle' && upload.stage !== 'failed';
  const goBack = isSent ? shareExtensionHost.close : navigation.goBack;
  useHardwareBack(goBack);

  const load = useLastingCallback(() => {
    dispatch({ type: types.GET_ALBUMS });
    dispatchPromise({ type: types.GET_PLAYLISTS }, dispatch).then(() => setHasAlbums(true), toast.fail);
    dispatch({ type: types.GET_FRIENDS });
  });
  // Before the first paint: the rows are disabled while they load.
  useLayoutEffect(load, []);

  const hasNobody = hasAlbums && !isLoading && albums.length + friends.length === 0;
  const tellNobody = useEffectEvent(() =>
    alertAndClose(t('common.error'), t('contents.alertNoFriendPlaylist')),
  );
  useEffect(() => {
    if (hasNobody) tellNobody();
  }, [hasNobody]);

  const isChosen = (id: ReceiverId) => chosen.includes(id);
  const receivers = {
    playlistIds: albums.map(({ id }) => id).filter(isChosen),
    friends: friends.map(({ username = '' }) => username).filter(isChosen),
  };
  const send = () => void upload.send(receivers);
  const isEmpty = receivers.playlistIds.length + receivers.friends.length === 0;

  function toggle(ids: ReceiverId[]) {
    const toggled = new Set(ids);
    setChosen([...chosen.filter(id => !toggled.has(id)), ...(ids.every(isChosen) ? [] : ids)]);
  }
  const toggleOne = useLastingCallback((id: ReceiverId) => toggle([id]));
  const sections: { key: string; title: string; all: string; data: Receiver[] }[] = [
    {
      key: 'Playlist',
      title: t('contents.tableHeaderSelectAllPlaylist'),
      all: t('playlists.selectAllPlaylists'),
      data: albums.map(({ id, name = '' }) => ({ id, name })),
    },
    {
      key: 'Friend',
      title: t('contents.tableHeaderSelectAllFriend'),
      all: t('friends.selectAllFriends'),
      data: friends.map(({ username = '', fullName = '' }) => ({ id: username, name: fullName })),
    },
  ];
  return (
    <View style={styles.page}>
      <ShareHeader
        tl="contents.navHeaderSelectReceivers"
        left={<HeaderButton icon="arrow-left-thick-small" label={t('common.goBack')} onPress={goBack} />}
        right={<HeaderAction tl="common.send" disabled={isEmpty} onPress={send} />}
      >
        <NText
          text={countTitle(t, receivers.playlistIds.length, receivers.friends.length)}
          typeScale="bodyxs"
          color="mistBlue04"
          align="center"
        />
      </ShareHeader>
      <SectionList
        sections={sections.filter(({ data }) => data.length > 0)}
        keyExtractor={({ id }) => String(id)}
        stickySectionHeadersEnabled={false}
        initialNumToRender={30}
        refreshControl={<RefreshControl refreshing={isLoading} onRefresh={load} />}
        renderSectionHeader={({ section: { title, all, data } }) => (
          <View>
            <KitText
              accessibilityRole="header"
              textStyle={largeText ? 'subhead' : 'footnote'}
              color="mistBlue05"
              style={styles.title}
            >
              {title}
            </KitText>
            <ReceiverRow
              id={all}
              name={all}
              isSelected={data.every(({ id }) => isChosen(id))}
              isAll
              disabled={isLoading}
              onPress={() => toggle(data.map(({ id }) => id))}
            />
          </View>
        )}
        windowSize={7}
        renderItem={({ item: { id, name } }) => (
          <ReceiverRow
            id={id}
            name={name}
            isSelected={isChosen(id)}
            isAll={false}
            disabled={isLoading}
            onPress={toggleOne}
          />
        )}
        contentContainerStyle={styles.list}
      />
      <ShareProgress stage={upload.stage} onCancel={upload.cancel} onRetry={send} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  list: { paddingBottom: 40 },
  title: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 8, backgroundColor: color.mistBlue01 },
});
