/*
 * Turns one Google album into a playlist that keeps following it. The route brings the collection,
 * perhaps a proposed name, and the callbacks for the outcome; the text field and the frame list
 * add the rest, and `confirm` sends it all in one action. If the collection comes without its
 * photos, they are requested and looked up in the store for the preview covers.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ButtonPage } from '@/components/pages/ButtonPage';
import { useLargeText } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import * as types from '@/core/actionTypes';
import { googleSource } from '@/core/upload/googleSource';
import { generalFailureText } from '@/i18n/failureText';
import { useTranslate } from '@/i18n/useTranslate';
import { Thumbnail } from '@/kit/display/Thumbnail';
import { KitTextInput } from '@/kit/forms/KitTextInput';
import { gettingStarted } from '@/navigation/gettingStarted';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { AssignFrameList } from '@/screens/frames/shared/AssignFrameList';
import { useChosenFrames } from '@/screens/frames/shared/useChosenFrames';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectUserConfigMaxDynPlaylistItems } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { connectedAlbumName } from './sourceRows';

/** A connected album from one screen: its name, a glance at what it will follow, and the frames that will play it. */
export function CreateDynamicPlaylist() {
  const t = useTranslate();
  const {
    collection = {},
    playlistName: proposed,
    onSuccess,
    onError,
  } = useRouteParams<'CreateDynamicPlaylist'>();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const navigation = useAppNavigation();
  const largeText = useLargeText();
  const size = useSelector(selectUserConfigMaxDynPlaylistItems);
  const chosen = useChosenFrames();
  // Two names go into the action: this one, derived from the collection and the size, stays as it
  // is, while `playlistName` starts from the proposed name or this one and follows the text field.
  const name = connectedAlbumName(collection, size);
  const [playlistName, setPlaylistName] = useState(proposed ?? name);
  const { id: albumId, mediaItems } = collection;
  // The route's collection does not change when photos are fetched, so they are looked for here by
  // album id; undefined until the store has them.
  const loaded = useSelector(
    ({ google }: RootState) => google.albums.find(({ id }) => id === albumId)?.mediaItems,
  );

  // Asks only if there is an id and no photos came along. An empty array counts as photos that
  // came along and causes no request.
  useEffect(() => {
    if (albumId && !mediaItems) dispatch({ type: types.GET_GOOGLE_ALBUM_CONTENT, payload: { albumId } });
  }, [albumId, mediaItems, dispatch]);

  function confirm() {
    // A name of nothing but spaces counts as empty; the screen then stays open and nothing is
    // logged or sent.
    if (!playlistName.trim()) return toast.fail(t('playlists.errorEmptyName'));
    const { event, source } = googleSource(albumId);
    analytics.logAction(event);
    // The toast is only the fallback: where `onError` is given, telling the user is up to whoever
    // opened the screen.
    const reject = onError ?? ((reason: unknown) => toast.fail(generalFailureText(reason)));
    dispatch({
      type: types.CREATE_DYNAMIC_PLAYLIST,
      payload: { ...source, frameIds: chosen.frameIds, name, playlistName, size, resolve: onSuccess, reject },
    });
    // The getting-started step leads on by itself.
    if (!gettingStarted.session.connectGooglePhotos) navigation.popToTop();
  }

  // The covers take the route's photos first, then those from the store, and at most three, each a
  // third of the row wide. With neither source the row stays empty.
  return (
    <ButtonPage isOnlineOnly button={{ tl: 'common.confirm', testID: 'Confirm', onPress: confirm }}>
      <View style={styles.head}>
        <KitTextInput
          testID="PlaylistName"
          placeholder={t('playlists.playlistNamePlaceholder')}
          autoCorrect={false}
          maxLength={100}
          mobileLegibilityDisabled={!largeText}
          fontSize={largeText ? 20 : 18}
          value={playlistName}
          onChangeText={setPlaylistName}
        />
        <LegacyTText tl="contents.upToMostRecentWillBeSynced" textStyle="description" textAlign="center" />
        <View style={styles.covers}>
          {(mediaItems ?? loaded ?? []).slice(0, 3).map(({ id, baseUrl }) => (
            <View key={id} style={styles.third}>
              <Thumbnail source={{ uri: baseUrl ?? undefined }} style={styles.cover} />
            </View>
          ))}
        </View>
      </View>
      <AssignFrameList chosen={chosen} footerHeight={100} />
    </ButtonPage>
  );
}

/**
 * The margin of -4 cancels the padding of 4 at the outer edges of the covers, so that the row
 * lines up with the text field above.
 */
const styles = StyleSheet.create({
  head: { paddingHorizontal: 16, paddingTop: 12, gap: 12 },
  covers: { flexDirection: 'row', marginHorizontal: -4 },
  third: { width: '33.33%', paddingHorizontal: 4 },
  cover: { aspectRatio: 1, borderRadius: 8 },
});
