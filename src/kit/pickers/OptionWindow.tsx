import { BlurView } from 'expo-blur';
import type { ReactNode } from 'react';
import { Modal, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslate } from '@/i18n/useTranslate';
import { OpeningShield } from '@/kit/modals/OpeningShield';
import { useClosingShield } from '@/kit/modals/PressShield';
import { useOpenWindow } from '@/kit/modals/useOpenWindow';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { color } from '@/kit/theme/colorPalette';
import { ModalToaster } from '@/kit/toaster/ModalToaster';
import { isIOS, isRealIPhone } from '@/platform/os';

interface OptionWindowProps {
  /** A page slides in and covers the screen; a card stands in the middle of it. */
  shape: 'page' | 'card';
  /** Spoken when the window opens; a list without a title is called a dialog. */
  title: string | undefined;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A window of its own above the screen; the back key and Escape close it. */
export function OptionWindow({ shape, title, onClose, style, children }: OptionWindowProps) {
  const t = useTranslate();
  const isPage = shape === 'page';
  useOpenWindow(isRealIPhone, onClose);
  useClosingShield(true);
  return (
    <Modal
      visible
      accessibilityLabel={title || t('common.dialog')}
      transparent={!isPage}
      animationType={isPage ? 'slide' : 'fade'}
      statusBarTranslucent
      onRequestClose={onClose}
    >
      {isPage ? (
        <SafeAreaViewFixed style={[styles.page, style]}>{children}</SafeAreaViewFixed>
      ) : (
        <View style={styles.middle}>
          {isIOS && <BlurView intensity={14} tint="default" style={StyleSheet.absoluteFill} />}
          <Pressable
            accessible={false}
            focusable={false}
            tabIndex={-1}
            onPress={onClose}
            style={[StyleSheet.absoluteFill, styles.dimmed]}
          />
          <View style={[styles.card, style]}>{children}</View>
        </View>
      )}
      <ModalToaster />
      <OpeningShield />
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dimmed: { backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  card: {
    width: 300,
    maxHeight: '89%',
    borderRadius: 12,
    backgroundColor: color.white,
    boxShadow: '0 4px 16px rgba(70, 106, 120, 0.2)',
  },
});
