import { useSelector } from 'react-redux';
import { FacebookLogo, InstagramLogo } from '@/assets/pictures/smallPictures';
import * as types from '@/core/actionTypes';
import { useAppNavigation } from '@/navigation/navigation';
import { hasScreen } from '@/navigation/routesWithoutScreen';
import { config } from '@/platform/appConfig';
import { useSelectFacebookAuth, useSelectInstagramAuth } from '@/state/hooks';
import { selectIsSocialMediaIntegrationEnabled } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { ContentSource } from './ContentSource';
import { instagramSignInAddress, readSignInCode, withoutFacebookSignIn } from './instagramSignIn';

function FacebookSource() {
  const dispatch = useAppDispatch();
  const { push } = useAppNavigation();
  const isLinked = !!useSelectFacebookAuth();
  const openAlbums = () => push('FacebookAlbums', { isNew: true });
  const signIn = () => dispatch({ type: types.LOGIN_TO_FACEBOOK, payload: { resolve: openAlbums } });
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
  const { push, pop } = useAppNavigation();
  const isLinked = !!useSelectInstagramAuth();
  const openPhotos = () => push('SocialAlbumContent', { source: 'instagram', isNew: true });
  function signIn() {
    let isSignedIn = false;
    push('WebView', {
      webViewUrl: instagramSignInAddress(),
      injectedJavaScriptBeforeContentLoaded: withoutFacebookSignIn,
      incognito: true,
      onNavigationStateChange({ url }) {
        const authCode = readSignInCode(url);
        // The page may report the same address again.
        if (!authCode || isSignedIn) return;
        isSignedIn = true;
        pop();
        dispatch({ type: types.LOGIN_TO_INSTAGRAM, payload: { authCode, resolve: openPhotos } });
      },
    });
  }
  return (
    <ContentSource
      titleTl="common.importFromInstagram"
      iconComponent={<InstagramLogo width={25} height={25} />}
      testID="instagramSource"
      onPress={isLinked ? openPhotos : signIn}
    />
  );
}

/** The social networks of accounts that may import from them; the album gets its name after the import. */
export function SocialSources() {
  if (!useSelector(selectIsSocialMediaIntegrationEnabled)) return null;
  return (
    <>
      {hasScreen('FacebookAlbums') && <FacebookSource />}
      {config.instagramClientId && hasScreen('SocialAlbumContent') && <InstagramSource />}
    </>
  );
}
