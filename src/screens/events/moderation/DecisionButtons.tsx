/*
 * Lays the reject and accept buttons over an item, as text buttons or, when compact, as round
 * glyphs. It decides nothing itself: the parent binds both callbacks to the item.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';

interface DecisionButtonsProps {
  /** In the grid there is room for glyphs only. */
  isCompact: boolean;
  onAccept: () => void;
  onReject: () => void;
}

export function DecisionButtons({ isCompact, onAccept, onReject }: DecisionButtonsProps) {
  const t = useTranslate();
  if (!isCompact) {
    return (
      <View style={styles.middle}>
        <ButtonCTA
          type="filled-rounded"
          size="small"
          tl="common.reject"
          textColor="red"
          onPress={onReject}
          style={styles.reject}
        />
        <ButtonCTA type="filled-rounded" size="small" tl="common.accept" onPress={onAccept} />
      </View>
    );
  }
  // Glyphs carry no text, so each button needs its own accessibility label. A hitSlop of 4 widens
  // the 36-point disc to 44, and the gap of 24 keeps the two touch areas apart.
  return (
    <View style={[styles.middle, styles.lowerHalf]}>
      <GuardedButton
        accessibilityLabel={t('common.reject')}
        hitSlop={4}
        onPress={onReject}
        style={[styles.disc, styles.reject]}
      >
        <LumoraIcon name="close" size={20} color="red" />
      </GuardedButton>
      <GuardedButton
        accessibilityLabel={t('common.accept')}
        hitSlop={4}
        onPress={onAccept}
        style={styles.disc}
      >
        <LumoraIcon name="check" size={24} color="white" />
      </GuardedButton>
    </View>
  );
}

/**
 * The row fills its parent, and lowerHalf moves only its top edge: in a parent 160 high it starts
 * at 80 and the discs centre at 120. The reject style must come after disc to turn its teal white.
 */
const styles = StyleSheet.create({
  middle: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
  },
  lowerHalf: { top: '50%' },
  disc: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: color.teal700,
  },
  reject: { borderWidth: StyleSheet.hairlineWidth, borderColor: color.grey300, backgroundColor: color.white },
});
