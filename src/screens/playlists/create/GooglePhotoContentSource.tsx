import { useSelector } from 'react-redux';
import { GooglePhotosLogo } from '@/assets/pictures/smallPictures';
import { offeredSources } from '@/platform/photoSources';
import { selectUserConfigMaxDynPlaylistItems } from '@/state/selectors';
import { ContentSource } from './ContentSource';
import { useCreateGooglePlaylist } from './useCreateGooglePlaylist';

export function GooglePhotoContentSource() {
  const count = useSelector(selectUserConfigMaxDynPlaylistItems);
  const createAlbum = useCreateGooglePlaylist();
  if (!offeredSources.google) return null;
  return (
    <ContentSource
      titleTl="common.googlePhotosConnect"
      descriptionTl="playlists.syncUpTo"
      descriptionTp={{ count }}
      iconComponent={<GooglePhotosLogo width={25} height={25} />}
      testID="googleSource"
      onPress={createAlbum}
    />
  );
}
