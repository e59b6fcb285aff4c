/*
 * Shows one album in either of two modes, set by `avatarPreview`. When picking several, taps
 * toggle entries in a temporary list in the store, which the confirm button reads and hands on as
 * the final selection for the preview. For an avatar, videos and the button are left out and a
 * single tap leaves the screen with the picture's URL. The pager fetches into the store, and the
 * album found there by id feeds the grid.
 */
import { useEffect, useLayoutEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { NoInternetBar } from '@/components/NoInternetBar';
import { NText } from '@/components/text/NText';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { AlbumPicture } from '@/core/records/albumRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { ButtonGroup } from '@/kit/display/ButtonGroup';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { screenWidth } from '@/platform/screenSize';
import { AlbumEmpty } from '@/screens/albums/shared/AlbumEmpty';
import { useAlbumPager } from '@/screens/albums/shared/useAlbumPager';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected, selectPlaylistMaxSlides } from '@/state/selectors';
import { PhotosGrid } from './PhotosGrid';
import { limitText, picksLabel, togglePick } from './pickList';

/**
 * Subscribes to the picks itself, so that a tap re-renders this button and not the whole screen
 * with its grid.
 */
function ConfirmButton({ onPress }: { onPress: (picks: AlbumPicture[]) => void }) {
  const t = useTranslate();
  const picks = useSelector((state: RootState) => state.albums.tempSelectedContents);
  const isConnected = useSelector(selectIsConnected);
  return (
    <ButtonGroup position="bottom">
      <ButtonCTA
        type="extended-fab"
        size="large"
        testID="TotalSelected"
        text={picksLabel(t, picks)}
        disabled={picks.length === 0 || !isConnected}
        onPress={() => onPress(picks)}
      />
    </ButtonGroup>
  );
}

/** The pictures of one cloud album, to pick as many as the receiver has room for, or one as an avatar. */
export function SelectAlbumContent() {
  const t = useTranslate();
  const toast = useToast();
  // An id of -1 stands for a missing one. What remains in `pick` travels on to the preview, so a
  // parameter taken out by name here does not reach it.
  const { albumId = -1, avatarPreview, getAvatar, ...pick } = useRouteParams<'SelectAlbumContent'>();
  const { selectLimit = Number.POSITIVE_INFINITY, target, goBackTo } = pick;
  const { dispatch, getState } = useStore<RootState, Action>();
  const navigation = useAppNavigation();
  const selectAlbum = ({ albums }: RootState) => albums.albums.find(({ id }) => id === albumId);
  const { name, content, meta } = useSelector(selectAlbum) ?? {};
  const isConnected = useSelector(selectIsConnected);
  const loading = !!meta?.loading;
  // Memoised so that the grid gets the same array until the content changes; `filter` makes a new
  // one each time.
  const pictures = useMemo(
    () => (content ?? []).filter(({ video }) => !(avatarPreview && video)),
    [content, avatarPreview],
  );

  // A layout effect sets the title before the screen is painted. The album's name may arrive
  // later, and the effect then runs again.
  useLayoutEffect(() => {
    const headerTitle = () => (
      <NText
        text={name}
        typeScale="heading4"
        numberOfLines={1}
        accessibilityRole="header"
        style={styles.title}
      />
    );
    navigation.setOptions({ headerTitle });
  }, [navigation, name]);

  const pager = useAlbumPager(albumId);
  const { startOver } = pager;
  // Reloads from the first page on opening. `startOver` has to keep its identity between renders,
  // or each new one would start the loading again.
  useEffect(() => startOver(), [startOver]);

  // The grid keeps this function from the first render, so the picks are read through `getState`;
  // a captured list would be out of date after one tap. A falsy result from `togglePick` means
  // that the tap was refused, and a toast gives the limit.
  function togglePhotoSelection(picture: AlbumPicture) {
    const state = getState();
    const tempSelectedContents = togglePick(state.albums.tempSelectedContents, picture, selectLimit);
    if (tempSelectedContents)
      dispatch({ type: types.SET_SELECTED_ALBUM_CONTENT, payload: { tempSelectedContents } });
    else toast.say(limitText(t, target, selectLimit, selectPlaylistMaxSlides(state)));
  }

  // The picks must be stored before the preview opens. With `goBackTo` a new preview is pushed
  // with the parameters; without it the navigation returns to the preview.
  function openContentPreview(selectedContents: AlbumPicture[]) {
    dispatch({ type: types.SET_SELECTED_ALBUM_CONTENT, payload: { selectedContents } });
    if (goBackTo) navigation.push('SelectedContentPreview', pick);
    else navigation.returnTo('SelectedContentPreview');
  }

  // After the first tap the screen loses focus, and the focus check stops a second one from
  // popping two more screens. `pop(2)` removes this screen and the one beneath it; the timeout
  // lets that call finish before `getAvatar` runs.
  function openAvatarPreview({ originalUrl, previewUrl }: AlbumPicture) {
    const url = originalUrl ?? previewUrl;
    if (!url || !goBackTo || !navigation.isFocused()) return;
    navigation.pop(2);
    if (getAvatar) setTimeout(() => getAvatar(url));
    else navigation.navigate('AvatarPreview', { cloudAvatar: url });
  }

  // After a failed load while connected the grid's empty view is `null`, so it does not claim that
  // the album has no pictures.
  return (
    <View style={styles.page}>
      <PhotosGrid
        data={pictures}
        pager={pager}
        selectMode={!avatarPreview}
        onPressContent={avatarPreview ? openAvatarPreview : togglePhotoSelection}
        ListEmptyComponent={
          pager.hasFailed && isConnected ? null : (
            <AlbumEmpty isConnected={isConnected} loading={loading} onPress={startOver} />
          )
        }
      />
      {!isConnected && (
        <View style={styles.offline}>
          <NoInternetBar stack />
        </View>
      )}
      {!avatarPreview && <ConfirmButton onPress={openContentPreview} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  title: { maxWidth: screenWidth - 140 },
  // The button reaches up over what stands above it.
  offline: { paddingBottom: 26 },
});
