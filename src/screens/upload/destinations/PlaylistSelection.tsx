import { useEffect, useMemo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { usePull } from '@/components/loader/usePull';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { color } from '@/kit/theme/colorPalette';
import { useLastingCallback } from '@/kit/useLastingCallback';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { screenWidth } from '@/platform/screenSize';
import { dispatchPromise } from '@/state/dispatchPromise';
import type { RootState } from '@/state/rootState';
import {
  selectIsConnected,
  selectPlaylistFrameIds,
  selectPlaylists,
  selectPlaylistThumbnail,
} from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { FloatingAction, useRoomForAction } from './FloatingAction';
import { PlaylistChoiceRow } from './PlaylistChoiceRow';
import { receivingPlaylists } from './receivingPlaylists';

const selectDraft = (state: RootState) => state.addFriend;

const Caption = ({ tl }: { tl: TextKey }) => (
  <View style={styles.caption}>
    <NText tl={tl} typeScale="bodySmall" color="grey04" />
  </View>
);

/** The album that receives what a friend sends; every tap is kept in the pending request at once. */
export function PlaylistSelection() {
  const { headerTitle = '', buttonText, popCount, customSubmit } = useRouteParams<'PlaylistSelection'>();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const close = useCloseScreen();
  const paddingBottom = useRoomForAction();
  const isConnected = useSelector(selectIsConnected);
  const playlists = useSelector(selectPlaylists);
  const thumbnails = useSelector(selectPlaylistThumbnail);
  const frameIds = useSelector(selectPlaylistFrameIds);
  const draft = useSelector(selectDraft);
  const [isChanged, setIsChanged] = useState(false);
  const t = useTranslate();
  const pending = Number(draft.playlistId ?? -1);
  const { offered, chosenId } = useMemo(() => receivingPlaylists(playlists, pending), [playlists, pending]);

  useEffect(() => {
    dispatch({ type: types.GET_PLAYLISTS });
  }, [dispatch]);
  useEffect(() => {
    const title = () => (
      <NText
        text={headerTitle}
        typeScale="heading4"
        align="center"
        numberOfLines={2}
        accessibilityRole={headerTitle ? 'header' : undefined}
        style={styles.title}
      />
    );
    navigation.setOptions({ headerTitle: title });
  }, [navigation, headerTitle]);

  const { onRefresh } = usePull(() => dispatchPromise({ type: types.GET_PLAYLISTS }, dispatch));

  const choose = useLastingCallback((playlistId: number) => {
    const { lookupKey, friendName } = draft;
    const payload = { lookupKey, friendName, playlistId, hasError: '', isNewPlaylist: 0 };
    dispatch({ type: types.UPDATE_ADD_FRIEND, payload });
    setIsChanged(true);
  });

  function createPlaylist() {
    if (popCount) {
      const { lookupKey, friendName } = draft;
      const payload = { lookupKey, friendName, playlistId: -1, hasError: '', isNewPlaylist: 0, popCount };
      dispatch({ type: types.UPDATE_ADD_FRIEND, payload });
    }
    navigation.push('AddNewPlaylist');
  }

  function submit() {
    // An album that was only proposed is now the user's choice.
    const choice = { ...draft, playlistId: chosenId ?? pending };
    if (choice.playlistId !== pending) dispatch({ type: types.UPDATE_ADD_FRIEND, payload: choice });
    customSubmit?.(choice);
    close();
  }

  const isReady = isConnected && (pending > 0 || chosenId !== undefined || isChanged);
  const newColor = isConnected ? 'blue' : 'grey03';
  return (
    <View style={styles.page}>
      <FlatList
        data={offered}
        keyExtractor={({ id }) => String(id)}
        extraData={chosenId}
        windowSize={7}
        refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
        contentContainerStyle={{ paddingBottom }}
        ListHeaderComponent={
          <>
            <Caption tl="playlists.sendToNewPlaylist" />
            <GuardedButton
              disabled={!isConnected}
              throttleTime={800}
              onPress={createPlaylist}
              testID="addNewPlaylist"
              style={[styles.newPlaylist, !isConnected && styles.faded]}
            >
              <LumoraIcon name="plus-thick-small" size={16} color={newColor} />
              <NText tl="playlists.addNewPlaylist" color={newColor} />
            </GuardedButton>
            {offered.length > 0 && <Caption tl="common.orSendTo" />}
          </>
        }
        renderItem={({ item: { id, name, on_frames = [] }, index }) => {
          const count = (frameIds[id] ?? on_frames).length;
          return (
            <PlaylistChoiceRow
              id={id}
              name={name}
              description={t(count > 0 ? 'frames.onNFrame' : 'frames.noFrameAssigned', { count })}
              isOnFrame={count > 0}
              cover={thumbnails[id]?.[0] ?? 'none'}
              isChosen={id === chosenId}
              testID={`playlist${index}`}
              onPress={choose}
            />
          );
        }}
        ListFooterComponent={
          popCount === 1 ? (
            <>
              <Caption tl="friends.orStoreInAlbum" />
              <PlaylistChoiceRow
                id={0}
                name={t('playlists.doNotSendToAny')}
                isChosen={isChanged && pending === 0}
                testID="doNotSendToAny"
                onPress={choose}
              />
            </>
          ) : null
        }
      />
      <FloatingAction>
        <ButtonCTA
          type="extended-fab"
          tl={buttonText ? undefined : 'playlists.sendToSelectedPlaylist'}
          text={buttonText}
          disabled={!isReady}
          onPress={submit}
          testID="SubmitButton"
        />
      </FloatingAction>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  title: { maxWidth: screenWidth - 112, lineHeight: 22 },
  caption: { minHeight: 40, justifyContent: 'center', paddingHorizontal: 16, backgroundColor: color.grey01 },
  newPlaylist: { height: 50, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  faded: { opacity: 0.5 },
});
