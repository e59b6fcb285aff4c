/*
 * Provides the two kinds of sender row and the key that the sender lists share. An allowed
 * sender's row is one large button, while a blocked sender's row is plain apart from its unblock
 * link. Both hand the sender's address to onPress, so one handler can serve a whole list.
 */
import { StyleSheet, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useLargeText } from '@/components/shownState';
import type { EmailSender } from '@/core/records/emailSenderRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { KitAvatar } from '@/kit/display/KitAvatar';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';

interface SenderRowProps {
  sender: EmailSender;
  /**
   * Receives the address rather than the record, which is what the handlers store and put into
   * their requests.
   */
  onPress: (email: string) => void;
}

/**
 * The address is the identity of a sender, so a list using this key must not hold the same address
 * twice.
 */
export const keyOfSender = ({ senderEmail }: EmailSender) => senderEmail;

/**
 * Keeps an address on one line: it first shrinks to at most 60 percent of its size and is cut off
 * only if that is not enough.
 */
function Address({ email }: { email: string }) {
  return (
    <KitText
      textStyle={useLargeText() ? 'headline' : 'callout'}
      color="black"
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.6}
      style={styles.address}
    >
      {email}
    </KitText>
  );
}

export function AllowedSenderRow({ sender: { senderEmail, avatarUrl }, onPress }: SenderRowProps) {
  return (
    <GuardedButton checkConnection onPress={() => onPress(senderEmail)} style={[styles.row, styles.allowed]}>
      <KitAvatar aria-hidden size="large" source={avatarUrl ? { uri: avatarUrl } : undefined} />
      <Address email={senderEmail} />
      <LumoraIcon aria-hidden name="arrow-right-thick" size={14} color="mistBlue04" />
    </GuardedButton>
  );
}

/**
 * checkConnection is optional here and goes straight to the link, so the caller decides whether a
 * press is checked for a connection; the allowed row has the check built in.
 */
export function BlockedSenderRow(props: SenderRowProps & { checkConnection?: boolean }) {
  const { sender, onPress, checkConnection } = props;
  const t = useTranslate();
  // The word is both the visible link and the start of the spoken label, which adds the address so
  // that a screen reader can tell the links of several rows apart.
  const unblock = t('emailShield.unblock');
  return (
    <View style={styles.row}>
      <Address email={sender.senderEmail} />
      <GuardedButton
        accessibilityLabel={`${unblock}: ${sender.senderEmail}`}
        checkConnection={checkConnection}
        onPress={() => onPress(sender.senderEmail)}
        style={styles.link}
      >
        <KitText textStyle={useLargeText() ? 'callout' : 'caption1'} color="red">
          {unblock}
        </KitText>
      </GuardedButton>
    </View>
  );
}

/**
 * The shared row style has no vertical padding. Allowed rows add their own, while blocked rows get
 * their height from the link's minHeight, which also enlarges the area to press.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: color.mistBlue03,
  },
  allowed: { paddingVertical: 10 },
  address: { flex: 1 },
  link: { minHeight: 52, justifyContent: 'center' },
});
