/*
 * Lists the Facebook collections of a signed-in user and shows a loading view until the sign-in is
 * through. The Facebook slice drives it: a user record starts the load, and a sign-in error closes
 * the screen. Choosing a row opens the photos of that collection, with the route's own parameters
 * passed along.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import type { PhotoSourceCollection } from '@/core/records/photoSourceRecords';
import { unlessReplaced } from '@/core/replaced';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { saySignInEnded } from '../shared/saySignInEnded';
import { GooglePhotosEmpty } from './GooglePhotosEmpty';
import { GooglePhotosLoading } from './GooglePhotosLoading';
import { SourceList, type SourceSection } from './SourceList';
import { sourceRow } from './sourceRows';

/** The photos that the user has uploaded to Facebook or is tagged in, and the albums there. */
export function FacebookAlbums() {
  const t = useTranslate();
  const target = useRouteParams<'FacebookAlbums'>();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const close = useCloseScreen();
  const { auth, photos, albums, meta } = useSelector((state: RootState) => state.facebook);
  const isConnected = useSelector(selectIsConnected);
  const [hasFailed, setHasFailed] = useState(false);
  const isSignedIn = !!auth.userInfo;

  // Serves as the retry of the empty view too. The old failure is cleared first, so that its
  // message does not outlast the new attempt.
  const load = useCallback(() => {
    setHasFailed(false);
    dispatch({
      type: types.GET_FACEBOOK_ALBUMS,
      payload: { reject: unlessReplaced(() => setHasFailed(true)) },
    });
  }, [dispatch]);
  // Covers both a user who was signed in before the screen opened and a sign-in that ends while it
  // is shown.
  useEffect(() => {
    if (isSignedIn) load();
  }, [isSignedIn, load]);

  // The error doubles as the reason for the toast: `canceled` gives the neutral text, any other
  // value the failure text.
  useEffect(() => {
    if (!auth.error) return;
    close();
    saySignInEnded(auth.error, dispatch);
    dispatch({ type: types.LOGOUT_FROM_FACEBOOK });
  }, [auth.error, close, dispatch]);

  // A collection without an id cannot be looked up by the next screen, so a press on it does
  // nothing.
  function open(collection: PhotoSourceCollection) {
    const { id: albumId, type } = collection;
    if (!albumId) return;
    // On its way while the screen slides in.
    if (type === 'album') dispatch({ type: types.GET_FACEBOOK_ALBUM_CONTENT, payload: { albumId } });
    // The route's parameters are spread first, so that the source, album id and collection set
    // here win over any of the same name.
    navigation.push('SocialAlbumContent', { ...target, source: 'facebook', albumId, collection });
  }

  const toRow = (collection: PhotoSourceCollection) => sourceRow(t, collection);
  // Both sections are built even when they have no rows; the list drops empty ones and shows
  // `empty` if neither is left.
  const sections: SourceSection[] = [
    { key: 'photos', titleTl: 'common.selectCategory', data: photos.map(toRow) },
    { key: 'albums', titleTl: 'albums.orSelectAlbum', data: albums.map(toRow) },
  ];
  const empty = (
    <GooglePhotosEmpty
      referredFrom="facebook"
      isConnected={isConnected}
      hasFailed={hasFailed}
      reloadPhotos={load}
    />
  );
  // A missing sign-in counts as loading. Otherwise the empty view would claim that there are no
  // photos before anybody has asked for them.
  return (
    <View style={styles.page}>
      {meta.loading.albums || !isSignedIn ? (
        <GooglePhotosLoading isConnected={isConnected} />
      ) : (
        <SourceList sections={sections} onChoose={open} empty={empty} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.white } });
