/*
 * Shows a contributor the gift that they are helping with: a title, a preview, a line of
 * instruction and one button. All of its data comes from useCurrentGift, and the button opens the
 * same steps whether or not the gift is ready.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { LegacyTText } from '@/components/text/LegacyTText';
import { NText } from '@/components/text/NText';
import { GiftInvitePreview } from '@/screens/onboarding/shared/GiftInvitePreview';
import { useCurrentGift } from './useCurrentGift';

/** Somebody else's gift to which the user adds a greeting and photos. */
export const FrameGiftContributor = memo(function FrameGiftContributor() {
  // Readiness changes only the button's label. The button must stay enabled for an unready gift,
  // as it is this card's way into the setup.
  const { giftId, isReady, titleTl, openSteps } = useCurrentGift();
  return (
    <View style={styles.card}>
      <NText tl={titleTl} typeScale="heading1" accessibilityRole="header" align="center" />
      <GiftInvitePreview giftId={giftId} />
      <LegacyTText tl="gifting.enterEmailAndCodeContri" textStyle="callout" textAlign="center" />
      <PrimaryButton
        tl={isReady ? 'common.edit' : 'gifting.setUpTheGift'}
        onPress={openSteps}
        style={styles.button}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', paddingHorizontal: 24 },
  button: { marginTop: 28 },
});
