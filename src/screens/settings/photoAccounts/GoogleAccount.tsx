/*
 * Shows either the button that connects Google Photos or the connected account with a button that
 * disconnects it. The email in the stored sign-in decides between the two. Disconnecting goes
 * through the Dialog screen, which gets its texts and handlers as navigation parameters, and
 * logout runs when the red button there is pressed.
 */
import { StyleSheet, View } from 'react-native';
import { GooglePhotosLogo } from '@/assets/pictures/smallPictures';
import { useAppNavigation } from '@/navigation/navigation';
import { useLoginToGoogle, useLogoutFromGoogle, useSelectGoogleAuth } from '@/state/hooks';
import { AccountIdentity } from './AccountIdentity';
import { ServiceButton } from './ServiceButton';

/** Google takes a while to show anything, which must not invite a second sign-in. */
const PRESS_PAUSE_MS = 5000;

export function GoogleAccount() {
  const { navigate } = useAppNavigation();
  // Only an undefined email means not connected. The name may be missing even then, and is shown
  // as an empty text.
  const { email, name, photo } = useSelectGoogleAuth();
  const login = useLoginToGoogle();
  const logout = useLogoutFromGoogle();

  // The Dialog screen passes in its own close function, so this handler has to call it for the
  // dialogue to go away.
  function signOut(close: () => void) {
    logout();
    close();
  }
  // The cancel index points into the buttons list, where cancel stands at 0, so reordering the
  // buttons means changing the index too. Cancel has no handler of its own.
  const askToDisconnect = () =>
    navigate('Dialog', {
      titleTl: 'users.signOut?',
      descriptionTl: 'users.signOutGoogleConfirmation',
      descriptionParam: { email },
      cancelButtonIndex: 0,
      buttons: [{ tl: 'common.cancel' }, { tl: 'users.signout', textColor: 'red', onPress: signOut }],
    });

  return (
    <View style={styles.card}>
      {email === undefined ? (
        <ServiceButton
          testID="SignInWithGoogle"
          tl="common.googlePhotosConnect"
          logo={<GooglePhotosLogo width={24} height={24} />}
          throttleTime={PRESS_PAUSE_MS}
          onPress={login}
        />
      ) : (
        <>
          <AccountIdentity name={name ?? ''} email={email} picture={photo} />
          <ServiceButton
            tl="common.googlePhotosButton"
            throttleTime={PRESS_PAUSE_MS}
            onPress={askToDisconnect}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 56, justifyContent: 'center', gap: 12, marginVertical: 20 },
});
