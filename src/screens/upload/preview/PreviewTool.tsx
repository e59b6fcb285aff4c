import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GuardedButton, type GuardedButtonProps } from '@/components/buttons/GuardedButton';
import { OverlayTitle } from '@/components/text/OverlayTitle';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';

/** Tools that open something share one window, so that two quick presses never open two things. */
export const TOOLS_WINDOW = { id: 'uploadPreviewTools', throttleTime: 800 };

interface PreviewToolProps extends Pick<GuardedButtonProps, 'id' | 'throttleTime' | 'testID'> {
  icon: GlyphName;
  label: string;
  onPress: () => void;
  badge?: ReactNode;
}

/** A round button over the picture, with its name beneath. */
export function PreviewTool({ icon, label, badge, ...press }: PreviewToolProps) {
  return (
    // A badge's word belongs to the name, which then is what the button shows.
    <GuardedButton accessibilityLabel={badge ? undefined : label} {...press} style={styles.tool}>
      <View style={styles.circle}>
        <LumoraIcon name={icon} size={24} color="white" />
        {badge}
      </View>
      <OverlayTitle numberOfLines={1} style={styles.label}>
        {label}
      </OverlayTitle>
    </GuardedButton>
  );
}

const styles = StyleSheet.create({
  tool: { minWidth: 60, maxWidth: 88, alignItems: 'center', gap: 2 },
  circle: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    // Where the picture ends the black around it would swallow the disc.
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.3)',
  },
  label: { fontSize: 12.5, lineHeight: 18 },
});
