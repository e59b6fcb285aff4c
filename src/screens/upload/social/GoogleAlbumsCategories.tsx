/*
 * Shows the collections of a Google account for two purposes, told apart by the route's `source`.
 * Coming from a playlist, a choice opens the collection's photos to pick from; otherwise it leads
 * to the naming screen of an album that follows the collection. `useGoogleSources` supplies the
 * data along with the loading, failure and connection state, and the screen itself only remembers
 * whether the categories are cut short.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { PhotoSourceCollection } from '@/core/records/photoSourceRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { selectUserConfigMaxDynPlaylistItems } from '@/state/selectors';
import { GooglePhotosEmpty } from './GooglePhotosEmpty';
import { GooglePhotosLoading } from './GooglePhotosLoading';
import { SourceList, type SourceSection } from './SourceList';
import { SyncStrip } from './SyncStrip';
import { connectedAlbumName, sourceRow } from './sourceRows';
import { useGoogleSources } from './useGoogleSources';

const FIRST_CATEGORIES = 3;

/** The library, categories and albums of a Google account: to pick photos from, or for a new album to follow. */
export function GoogleAlbumsCategories() {
  const t = useTranslate();
  const { source, playlistId, playlistName, onSuccess, onError } = useRouteParams<'GoogleAlbumsCategories'>();
  const navigation = useAppNavigation();
  const size = useSelector(selectUserConfigMaxDynPlaylistItems);
  const { google, isConnected, isLoading, hasFailed, reload } = useGoogleSources();
  const [hideExtraItems, setHideExtraItems] = useState(true);
  // Creating is the default: any source but `PlaylistContent` leads there, a missing one included.
  const isCreating = source !== 'PlaylistContent';

  function choose(collection: PhotoSourceCollection) {
    if (isCreating) {
      const name = connectedAlbumName(collection, size);
      // The callbacks are handed on untouched, so the outcome goes to whoever opened this screen.
      navigation.returnTo('NewAlbumName', {
        isConnectedAlbum: true,
        name,
        collection,
        size,
        onSuccess,
        onError,
      });
    } else if (collection.id) {
      // Reached only with an id, since the photos are asked for by it; a collection without one is
      // passed over silently.
      const album = { albumId: collection.id, collection };
      navigation.push('SocialAlbumContent', { source: 'google', ...album, playlistId, playlistName });
    }
  }
  function showMore() {
    analytics.logAction('google_show_more_categories');
    setHideExtraItems(false);
  }

  const { allPhotos, categories, albums, auth } = google;
  const toRow = (collection: PhotoSourceCollection) => sourceRow(t, collection, isCreating);
  const title = isCreating ? t('contents.mostRecentNPhotos', { count: size }) : t('contents.recentNPhotos');
  // Of five categories, three are shown with the link beneath them; with three or fewer there is
  // nothing to hide and no link. Once pressed, the link stays away for as long as the screen is
  // mounted.
  const isCut = hideExtraItems && categories.length > FIRST_CATEGORIES;
  // The library becomes a row only when it has an id, and its title is replaced by one that suits
  // the purpose: with the number of photos to follow when creating, the general one when picking.
  const sections: SourceSection[] = [
    { key: 'library', data: allPhotos.id ? [{ ...toRow(allPhotos), title }] : [] },
    {
      key: 'categories',
      titleTl: 'common.orSelectCategory',
      data: (isCut ? categories.slice(0, FIRST_CATEGORIES) : categories).map(toRow),
      onShowMore: isCut ? showMore : undefined,
    },
    { key: 'albums', titleTl: 'albums.orSelectAlbum', data: albums.map(toRow) },
  ];
  // The albums come first and would be pushed down by the rest.
  const isWaiting = !auth.email || (isLoading && !allPhotos.id);
  // A reload while the library is already there keeps the list in place, and only the strip at the
  // end tells of it. The full loading view is for a missing account or a first load without the
  // library.
  return (
    <View style={styles.page}>
      {isWaiting ? (
        <GooglePhotosLoading isConnected={isConnected} />
      ) : (
        <SourceList
          sections={sections}
          onChoose={choose}
          empty={<GooglePhotosEmpty isConnected={isConnected} hasFailed={hasFailed} reloadPhotos={reload} />}
        />
      )}
      <SyncStrip isSyncing={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden', backgroundColor: color.white } });
