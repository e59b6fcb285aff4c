/*
 * Shows Google Photos as a row of the checklist, a to-do at first and a summary of albums and
 * photos once something is connected. Both counts are selected from the store, so the row follows
 * them without being told. A press notes the to-do and the kind of list it was begun from, then
 * starts connecting; the callback brings back the sources with the key that is to appear as just
 * done.
 */
import { useSelector, useStore } from 'react-redux';
import { GooglePhotosLogo } from '@/assets/pictures/smallPictures';
import { SetupStep } from '@/components/checklist/SetupStep';
import type { Action } from '@/core/action';
import { MAX_DYNAMIC_PLAYLIST_CONTENT } from '@/core/commonConstants';
import { CONNECT_GOOGLE_PHOTOS_TODO, type OnboardingKind } from '@/core/featureConstants';
import { gettingStarted } from '@/navigation/gettingStarted';
import { useAppNavigation } from '@/navigation/navigation';
import { connectGooglePhotos } from '@/screens/playlists/shared/connectGooglePhotos';
import type { RootState } from '@/state/rootState';
import { selectGoogleDynamicPlaylistIds, selectPlaylistContentCount } from '@/state/selectors';

const selectAlbumCount = (state: RootState) => selectGoogleDynamicPlaylistIds(state)?.length ?? 0;
/**
 * An album whose content count is unknown adds 0: ids 1 and 2 with a count of 30 for album 1 alone
 * give 30.
 */
const selectPhotoCount = (state: RootState) =>
  (selectGoogleDynamicPlaylistIds(state) ?? []).reduce(
    (sum, id) => sum + (selectPlaylistContentCount(state)[id] ?? 0),
    0,
  );

interface ConnectGooglePhotosTodoProps {
  kind: OnboardingKind | undefined;
  isJustDone: boolean;
}

export function ConnectGooglePhotosTodo({ kind, isJustDone }: ConnectGooglePhotosTodoProps) {
  const store = useStore<RootState, Action>();
  const navigation = useAppNavigation();
  const albumCount = useSelector(selectAlbumCount);
  const photoCount = useSelector(selectPhotoCount);
  // The second condition lets the row appear done even while the store holds no album id yet.
  const isDone = albumCount > 0 || isJustDone;

  function press() {
    gettingStarted.begin({ mobileOnboarding: CONNECT_GOOGLE_PHOTOS_TODO, connectGooglePhotos: kind });
    // An empty onboardingKey is replaced by this row's own key, with 0 as the second argument; any
    // other key is passed on as it came.
    connectGooglePhotos(store, navigation, ({ onboardingKey }) => {
      // Making the album has closed the list too, so both come back.
      if (onboardingKey.length > 0) gettingStarted.openSourcesSoon({ onboardingKey, onboardingType: kind });
      else
        gettingStarted.openSourcesSoon(
          { onboardingKey: CONNECT_GOOGLE_PHOTOS_TODO, onboardingType: kind },
          0,
        );
    });
  }

  // Builds the ending of the translation key from singular or plural: 1 album with 5 photos gives
  // "aps", 2 albums with 1 photo give "asp". A count of 0 takes the singular form.
  const counts = `${albumCount > 1 ? 'as' : 'a'}${photoCount > 1 ? 'ps' : 'p'}` as const;
  return (
    <SetupStep
      testID={CONNECT_GOOGLE_PHOTOS_TODO}
      titleTl="onboarding.mobile.connectGooglePhotos.todo"
      descriptionTl={
        isDone ? `onboarding.albumPhotosUploaded.${counts}` : 'playlists.syncUnlimitedAlbumContaining'
      }
      descriptionTp={isDone ? { albumCount, photoCount } : { count: MAX_DYNAMIC_PLAYLIST_CONTENT }}
      iconComponent={isDone ? undefined : <GooglePhotosLogo width={24} height={24} />}
      isDone={isDone}
      animate={isJustDone}
      checkConnection
      onPress={press}
    />
  );
}
