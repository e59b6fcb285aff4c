import { useSelector } from 'react-redux';
import { FacebookLogo, InstagramLogo } from '@/assets/pictures/smallPictures';
import { useAppNavigation } from '@/navigation/navigation';
import { offeredSources } from '@/platform/photoSources';
import { signInToInstagram } from '@/screens/upload/shared/instagramSignIn';
import { signInToFacebook } from '@/screens/upload/shared/signInToFacebook';
import { useSelectFacebookAuth, useSelectInstagramAuth } from '@/state/hooks';
import { selectIsSocialMediaIntegrationEnabled } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { ContentSource } from './ContentSource';

function FacebookSource() {
  const dispatch = useAppDispatch();
  const { push } = useAppNavigation();
  const isLinked = !!useSelectFacebookAuth();
  const openAlbums = () => push('FacebookAlbums', { isNew: true });
  const signIn = () => signInToFacebook(dispatch, openAlbums);
  return (
    <ContentSource
      titleTl="common.importFromFacebook"
      iconComponent={<FacebookLogo width={26} height={26} />}
      testID="facebookSource"
      onPress={isLinked ? openAlbums : signIn}
    />
  );
}

function InstagramSource() {
  const dispatch = useAppDispatch();
  const { push } = useAppNavigation();
  const isLinked = !!useSelectInstagramAuth();
  const openPhotos = () => push('SocialAlbumContent', { source: 'instagram', isNew: true });
  return (
    <ContentSource
      titleTl="common.importFromInstagram"
      iconComponent={<InstagramLogo width={25} height={25} />}
      testID="instagramSource"
      onPress={isLinked ? openPhotos : () => signInToInstagram(dispatch, openPhotos)}
    />
  );
}

/** The social networks of accounts that may import from them; the album gets its name after the import. */
export function SocialSources() {
  if (!useSelector(selectIsSocialMediaIntegrationEnabled)) return null;
  return (
    <>
      {offeredSources.facebook && <FacebookSource />}
      {offeredSources.instagram && <InstagramSource />}
    </>
  );
}
