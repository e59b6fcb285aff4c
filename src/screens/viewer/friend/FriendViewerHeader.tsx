/*
 * Lays a back button and a centred position counter over the top of a viewer.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useTranslate } from '@/i18n/useTranslate';
import { AppIcon } from '@/kit/icons/AppIcon';
import { IndexCounter } from '@/screens/viewer/overlay/IndexCounter';

interface FriendViewerHeaderProps {
  /**
   * Passed on to the counter unchanged.
   */
  index: number;
  /** Without it there is no counter. */
  count?: number | undefined;
  onPressBack: () => void;
}

export function FriendViewerHeader({ index, count = 0, onPressBack }: FriendViewerHeaderProps) {
  const t = useTranslate();
  // The insets are added to the fixed distances: a top inset of 47 puts the header at 63, and a
  // left inset of 0 puts the button at 8.
  const { top, left } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { top: top + 16 }]}>
      <IndexCounter index={index} count={count} />
      <GuardedButton
        accessibilityLabel={t('common.goBack')}
        testID="btnBack"
        onPress={onPressBack}
        style={[styles.back, { left: left + 8 }]}
      >
        <AppIcon name="arrow-left" size={18} color="white" variant="rounded" />
      </GuardedButton>
    </View>
  );
}

/**
 * The header spans the full width, but box-none lets touches beside its children reach the photo.
 * The button is positioned absolutely, so it doesn't push the counter off centre.
 */
const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  back: { position: 'absolute', width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
