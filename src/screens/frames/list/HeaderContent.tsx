/*
 * Renders the fixed top of the frames list, with a close button and one or two pill-shaped buttons
 * below it. Gifting decides whether the second pill exists and what the first one is called, and
 * together with the language it decides whether they stand side by side. Adding a frame goes to
 * pairing or, at the limit, to a dialog; the gift pill starts the gift setup. Both pills share the
 * Pill component, which brings the connection check and the throttling.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { LegacyTText } from '@/components/text/LegacyTText';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';
import { frontNavigation, useAppNavigation } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { analytics } from '@/platform/analytics';
import { selectIsFrameLimitReached, selectIsGiftingEnabled, selectLanguageCode } from '@/state/selectors';

interface PillProps {
  tl: TextKey;
  hasPlus?: boolean;
  /** Shares the width of the screen with its neighbour. */
  grows?: boolean;
  onPress: () => void;
}

/**
 * The label may shrink and is held to one line, so a long translation is cut short instead of
 * pushing the icon out. The height is a minimum, which leaves room for larger text.
 */
function Pill({ tl, hasPlus = false, grows = false, onPress }: PillProps) {
  return (
    <GuardedButton
      checkConnection
      throttleTime={800}
      onPress={onPress}
      style={[styles.pill, grows && styles.grows]}
    >
      {hasPlus && <LumoraIcon name="plus-thick" size={16} color="blue" />}
      <LegacyTText tl={tl} textStyle="headline" color="blue" numberOfLines={1} style={styles.label} />
    </GuardedButton>
  );
}

/** Stays over the frames list: the way out, and the ways to another frame. */
export function HeaderContent() {
  const t = useTranslate();
  const { top } = useSafeAreaInsets();
  const { navigate, push } = useAppNavigation();
  const close = useCloseScreen();
  const isLimitReached = useSelector(selectIsFrameLimitReached);
  // With gifting, "de" gives two stacked pills and "en" two on one line. Without it isStacked is
  // false in any language, and the single pill keeps its own width because grows is false.
  const hasGifting = useSelector(selectIsGiftingEnabled);
  // Only the English labels are short enough to share a line.
  const isStacked = useSelector(selectLanguageCode) !== 'en' && hasGifting;

  // At the limit the dialog is pushed over the list, which stays open behind it. Otherwise the
  // list is closed first, and pairing is opened through frontNavigation and not through this
  // screen's own navigate.
  function addFrame() {
    if (isLimitReached) return push('MaxFrameDialog');
    close();
    frontNavigation.navigate('FramePairing');
  }
  function setUpGift() {
    analytics.logAction('gift_setup_framelist_start');
    navigate('GiftSetupReceiver');
  }
  // The gradient comes first so that it lies behind the buttons. The padding adds 6 to the safe
  // area: an inset of 47 gives 53.
  return (
    <View style={[styles.header, { paddingTop: top + 6 }]}>
      <LinearGradient colors={ground} locations={[0, 0.5, 1]} style={StyleSheet.absoluteFill} />
      <GuardedButton accessibilityLabel={t('common.close')} onPress={close} style={styles.close}>
        <LumoraIcon name="close" size={25} color="mistBlue04" />
      </GuardedButton>
      <View style={[styles.pills, !isStacked && styles.beside]}>
        <Pill
          tl={hasGifting ? 'frames.myFrame' : 'frames.addFrame'}
          hasPlus
          grows={hasGifting}
          onPress={addFrame}
        />
        {hasGifting && <Pill tl="onboarding.mobile.setupAGift" grows onPress={setUpGift} />}
      </View>
    </View>
  );
}

/**
 * White stays opaque down to the middle and then fades to an alpha of 0x25, about 15 percent, so
 * rows that scroll beneath the header show faintly at its lower edge. The three colours pair with
 * the three locations of the gradient.
 */
const ground = ['#FFFFFFFF', '#FFFFFFFF', '#FFFFFF25'] as const;

const styles = StyleSheet.create({
  header: { paddingHorizontal: 15, paddingBottom: 16 },
  close: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: -6,
    marginBottom: 10,
  },
  pills: { gap: 8 },
  // With large text they may need a line each.
  beside: { flexDirection: 'row', flexWrap: 'wrap' },
  pill: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 18,
    borderRadius: 100,
    backgroundColor: color.mistBlue02,
  },
  grows: { flexGrow: 1, flexShrink: 1 },
  label: { flexShrink: 1 },
});
