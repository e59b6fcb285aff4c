/*
 * Draws one card for either service, with the wording and logo picked by source. Whether the
 * account is connected is read from auth alone: without an id the card offers the login, and with
 * one it shows the identity and a link to log out. That link opens a dialogue, and logout is
 * called from its red action, never straight from the link.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FacebookLogo, InstagramLogo } from '@/assets/pictures/smallPictures';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useLargeText } from '@/components/shownState';
import { useTranslate } from '@/i18n/useTranslate';
import { Dialogue } from '@/kit/dialogue/Dialogue';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { AccountIdentity } from './AccountIdentity';
import { ServiceButton } from './ServiceButton';

/**
 * The keys of this table are the allowed values of source, so a new service starts with an entry
 * here. The const assertion keeps the text keys as literal types.
 */
const services = {
  facebook: { Logo: FacebookLogo, signIn: 'users.signInWithFacebook', warning: 'users.signOutWithFacebook' },
  instagram: {
    Logo: InstagramLogo,
    signIn: 'users.signInWithInstagram',
    warning: 'users.signOutWithInstagram',
  },
} as const;

/**
 * One shape for both services, with each field optional because they do not fill in the same ones.
 */
interface SocialAccount {
  id?: string;
  name?: string;
  email?: string;
  username?: string;
  /**
   * Either the address itself or an object that holds it under data.url; the card unwraps both to
   * a plain address.
   */
  picture?: string | { data?: { url?: string } };
}

interface FacebookAccountSettingsProps {
  source: keyof typeof services;
  auth: SocialAccount | undefined;
  login: () => void;
  logout: () => void;
}

/** The card of Facebook or Instagram: the way in, or the connected account with the way out. */
export function FacebookAccountSettings({ source, auth, login, logout }: FacebookAccountSettingsProps) {
  const t = useTranslate();
  const largeText = useLargeText();
  // The dialogue is rendered in both states of the card, outside the condition, so this handle
  // does not depend on being connected.
  const question = useRef<ModalHandle>(null);
  const close = () => question.current?.close();
  const { Logo, signIn, warning } = services[source];
  const { id, email, picture } = auth ?? {};
  // Empty strings are skipped as well as missing values: an empty name, no email and the username
  // 'ann' give 'ann'. The result is shown in the card and named in the dialogue's warning.
  const name = auth?.name || email || auth?.username || '';
  // The dialogue closes as soon as logout returns; nothing waits for the service to finish.
  function signOut() {
    logout();
    close();
  }
  return (
    <View style={styles.card}>
      {id === undefined ? (
        <ServiceButton
          testID="SignInWithFacebook"
          tl={signIn}
          logo={<Logo width={24} height={24} />}
          onPress={login}
        />
      ) : (
        <View style={styles.connected}>
          <AccountIdentity
            name={name}
            email={email}
            picture={typeof picture === 'string' ? picture : picture?.data?.url}
          />
          <GuardedButton onPress={() => question.current?.open()} style={styles.link}>
            <KitText textStyle={largeText ? 'subhead' : 'footnote'} color="blue">
              {t('users.logout')}
            </KitText>
          </GuardedButton>
        </View>
      )}
      <Dialogue ref={question} onRequestClose={close}>
        <Dialogue.Title>{t('users.signOut?')}</Dialogue.Title>
        <Dialogue.Description>{t(warning, { name })}</Dialogue.Description>
        <Dialogue.Action onPress={close}>{t('common.cancel')}</Dialogue.Action>
        <Dialogue.Action color="red" onPress={signOut}>
          {t('users.signout')}
        </Dialogue.Action>
      </Dialogue>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 20 },
  connected: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: color.mistBlue03,
    borderRadius: 12,
  },
  link: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
});
