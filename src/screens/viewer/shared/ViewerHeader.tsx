import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useTranslate } from '@/i18n/useTranslate';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { NIcon } from '@/kit/icons/NIcon';
import { color } from '@/kit/theme/colorPalette';
import { contentViewerStyles, SHADE } from './contentViewerStyles';

interface ViewerHeaderProps {
  icon?: GlyphName | undefined;
  onPressClose: (() => void) | undefined;
  /** The title. */
  children?: ReactNode;
  /** At the far end. */
  buttons?: ReactNode;
}

const shade = [SHADE, 'transparent'] as const;

export function ViewerHeader({ icon = 'close', onPressClose, children, buttons }: ViewerHeaderProps) {
  const t = useTranslate();
  const { top, left, right } = useSafeAreaInsets();
  return (
    <View style={[contentViewerStyles.header, { paddingTop: top, paddingLeft: left, paddingRight: right }]}>
      <LinearGradient colors={shade} style={contentViewerStyles.captionBg} />
      <GuardedButton
        accessibilityLabel={t(icon === 'close' ? 'common.close' : 'common.goBack')}
        testID="navBtnxclose"
        onPress={onPressClose}
        style={contentViewerStyles.closeButtonContainer}
      >
        <NIcon name={icon} size={24} color={color.white} />
      </GuardedButton>
      <View style={styles.middle}>{children}</View>
      <View style={styles.space} />
      {buttons}
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, pointerEvents: 'none' },
  space: { width: 50, height: 60, pointerEvents: 'none' },
});
