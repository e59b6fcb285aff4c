/*
 * Shows the gift that the user is sending: a title with an edit link, the recipient's email and
 * the gift code in boxes, a share button and a reminder row. The gift, its readiness and the way
 * into the setup steps come from useCurrentGift, so the card holds no state of its own. Sharing
 * passes a message built from the gift to the share sheet, which is open to the user only once the
 * gift is ready.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { LegacyTText } from '@/components/text/LegacyTText';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { analytics } from '@/platform/analytics';
import { screenHeight } from '@/platform/screenSize';
import { shareSheet } from '@/platform/shareSheet';
import { useToast } from '@/state/notifications/toastHooks';
import { GiftReminder } from './GiftReminder';
import { giftShareMessage } from './giftShareMessage';
import { useCurrentGift } from './useCurrentGift';

/**
 * A label above a boxed value. The value can be selected for copying, and it shrinks to stay on
 * one line, so a long email is not wrapped. While the value is undefined the box stays, empty, at
 * its minimum height.
 */
function GiftDetailBox({ labelTl, value }: { labelTl: TextKey; value: string | undefined }) {
  return (
    <View style={styles.detail}>
      <NText tl={labelTl} align="center" />
      <View style={styles.box}>
        <KitText
          textStyle="title2"
          color="grey900"
          textAlign="center"
          numberOfLines={1}
          adjustsFontSizeToFit
          selectable
        >
          {value}
        </KitText>
      </View>
    </View>
  );
}

/** A gift that the user is sending: what its recipient will type into the frame, and the way to pass that on. */
export const FrameGift = memo(function FrameGift() {
  const t = useTranslate();
  const toast = useToast();
  const { giftId, gift, isReady, titleTl, openSteps } = useCurrentGift();

  function edit() {
    analytics.logAction('gift_setup_edit');
    openSteps();
  }
  // The share sheet works asynchronously, so the catch is what turns a failure into a toast
  // instead of an unhandled rejection.
  function share() {
    analytics.logAction('gift_code_share_now');
    shareSheet.share({ message: giftShareMessage(gift) }).catch(toast.fail);
  }
  // Answers a press while isReady is false, so the disabled button tells the user what is still to
  // be done.
  const askToFinish = () => toast.say(t('gifting.pleaseFinishGiftSetup'));

  return (
    <View style={styles.card}>
      <View style={styles.titleRow}>
        <NText
          tl={titleTl}
          typeScale="heading1"
          accessibilityRole="header"
          align="center"
          style={styles.title}
        />
        <GuardedButton hitSlop={15} throttleTime={800} onPress={edit}>
          <LegacyTText tl="common.edit" textStyle="callout" color="blue" style={styles.link} />
        </GuardedButton>
      </View>
      <LegacyTText tl="gifting.enterEmailAndCodeGifter" textStyle="callout" textAlign="center" />
      <GiftDetailBox labelTl="common.Email" value={gift.recipientEmail} />
      <GiftDetailBox labelTl="gifting.giftCode" value={gift.giftCode} />
      <PrimaryButton
        tl="gifting.shareNow"
        disabled={!isReady}
        onPress={share}
        onPressDisabled={askToFinish}
        style={styles.share}
      />
      <GiftReminder giftId={giftId} />
    </View>
  );
});

/**
 * The card takes at least 70% of the screen height, with its content centred: 560 on a screen 800
 * high. This is worked out once, when the module loads, and longer content may still make the card
 * taller.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    minHeight: screenHeight * 0.7,
    justifyContent: 'center',
    gap: 16,
    paddingHorizontal: 24,
  },
  titleRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'center',
    columnGap: 12,
  },
  title: { flexShrink: 1 },
  link: { textDecorationLine: 'underline' },
  detail: { gap: 6 },
  box: {
    minHeight: 54,
    justifyContent: 'center',
    padding: 12,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: color.mistBlue03,
    backgroundColor: color.mistBlue01,
  },
  share: { marginTop: 12 },
});
