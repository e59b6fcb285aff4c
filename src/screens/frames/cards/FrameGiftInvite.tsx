/*
 * Shows an invitation to help set up a gift: a preview, a sentence with the names of recipient and
 * creator, and the response button. The store's current frame id doubles as the gift's id here,
 * for the lookup as well as for the answer, so the card suits only a current entry that is a gift.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { StyledTagText } from '@/components/text/StyledTagText';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import { textStyles } from '@/kit/theme/textStyles';
import { FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import { GiftInvitePreview } from '@/screens/onboarding/shared/GiftInvitePreview';
import { InviteResponseButton } from '@/screens/onboarding/shared/InviteResponseButton';
import { selectCurrentFrameId, useCreateSelectGiftById } from '@/state/selectors';

function GiftInviteDescription(names: { recipientName?: string; creatorName?: string }) {
  const t = useTranslate();
  return (
    <StyledTagText
      text={t('gifting.invitedYouToSetupGift', names)}
      tagStyles={tagStyles}
      style={styles.description}
    />
  );
}

/** An invitation to help with somebody's gift. */
export const FrameGiftInvite = memo(function FrameGiftInvite() {
  const inviteId = useSelector(selectCurrentFrameId);
  // Destructured at once, so the selector has to return an object even when it finds no gift.
  const { recipientFullName, senderFullName } = useSelector(useCreateSelectGiftById(inviteId));
  return (
    <>
      <GiftInvitePreview giftId={inviteId} recipientName={recipientFullName} />
      <GiftInviteDescription recipientName={recipientFullName} creatorName={senderFullName} />
      <InviteResponseButton kind="gift" inviteId={inviteId} />
    </>
  );
});

/**
 * The key has to match the tag name in the translated text, or the bold face is lost. Being read
 * only on render, it may stand below its user.
 */
const tagStyles = { creatorName: { fontFamily: FONT_FAMILY_BODY_BOLD } };

const styles = StyleSheet.create({
  description: { ...textStyles.headline, marginHorizontal: 32, color: color.black, textAlign: 'center' },
});
