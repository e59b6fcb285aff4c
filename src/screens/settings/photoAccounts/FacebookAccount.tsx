/*
 * Binds the shared account card to Facebook and to Instagram, by passing it the stored sign-in and
 * the functions that log in and out. The card itself does not know which hooks stand behind these.
 */
import { config } from '@/platform/appConfig';
import { signInToInstagram } from '@/screens/upload/shared/instagramSignIn';
import {
  useAppDispatch,
  useLoginToFacebook,
  useLogoutFromFacebook,
  useLogoutFromInstagram,
  useSelectFacebookAuth,
  useSelectInstagramAuth,
} from '@/state/hooks';
import { FacebookAccountSettings } from './FacebookAccountSettings';

export function FacebookAccount() {
  return (
    <FacebookAccountSettings
      source="facebook"
      auth={useSelectFacebookAuth()}
      login={useLoginToFacebook()}
      logout={useLogoutFromFacebook()}
    />
  );
}

export function InstagramAccount() {
  const dispatch = useAppDispatch();
  const auth = useSelectInstagramAuth();
  const logout = useLogoutFromInstagram();
  // Without a client ID the card is left out. The hooks stand above this return, so that they run
  // in the same order on each render.
  if (!config.instagramClientId) return null;
  return (
    <FacebookAccountSettings
      source="instagram"
      auth={auth}
      login={() => signInToInstagram(dispatch)}
      logout={logout}
    />
  );
}
