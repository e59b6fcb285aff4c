/*
 * Shows a section with a button that leads to the entry of a gift code, or nothing at all. Whether
 * it appears is decided from the store: gifting must be enabled, the frame's model must support
 * it, and neither a gift nor greetings may be recorded for the frame. Pressing the button logs the
 * action and opens the code screen for this frame.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useLargeText } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import type { FrameRecord } from '@/core/records/frameRecords';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { FONT_FAMILY_BODY } from '@/platform/appConfig';
import { selectIsGiftingEnabled } from '@/state/account/appSelectors';
import {
  useCreateSelectFrameWithGiftSupportByModel,
  useCreateSelectGiftByFrameId,
  useCreateSelectGreetingsByFrameId,
} from '@/state/gifts/giftSelectors';
import { SectionLabelBar } from './SectionLabelBar';

/**
 * Null, undefined and an object without keys all count as empty.
 */
const isEmpty = (stored: object | null | undefined) => Object.keys(stored ?? {}).length === 0;

/** Offered for a frame that can take a gift and has none yet. */
export function GiftCode({ frame: { frameId, model } }: { frame: FrameRecord }) {
  const { push } = useAppNavigation();
  // The bar has a fixed height of 38, so the label stays on one line and takes the 'body' style
  // instead of 'headline' when this is true.
  const isLarge = useLargeText();
  const isEnabled = useSelector(selectIsGiftingEnabled);
  // Support is looked up by the part of the model before the first hyphen, trimmed: 'ab - 10' is
  // looked up as 'ab'. A frame without a model passes undefined.
  const isSupported = useSelector(useCreateSelectFrameWithGiftSupportByModel(model?.split('-')[0]?.trim()));
  const gift = useSelector(useCreateSelectGiftByFrameId(frameId ?? ''));
  const greetings = useSelector(useCreateSelectGreetingsByFrameId(frameId ?? ''));
  // This return must stay below the selectors, since React needs the same hooks to run on every
  // render.
  if (!isEnabled || !isSupported || !isEmpty(gift) || !isEmpty(greetings)) return null;

  function redeem() {
    analytics.logAction('gift_redeem_from_setting');
    push('GiftSetupCode', { frameId });
  }
  return (
    <>
      <SectionLabelBar tl="gifting.giftCode" />
      <GuardedButton hitSlop={3} onPress={redeem} style={styles.bar}>
        <LegacyTText
          tl="gifting.enterGiftCode"
          color="blue"
          textAlign="center"
          textStyle={isLarge ? 'body' : 'headline'}
          numberOfLines={1}
          style={styles.text}
        />
      </GuardedButton>
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 38,
    justifyContent: 'center',
    marginHorizontal: 16,
    marginBottom: 15,
    borderWidth: 1,
    borderColor: color.mistBlue03,
    borderRadius: 4,
    backgroundColor: color.white,
  },
  text: { fontFamily: FONT_FAMILY_BODY },
});
