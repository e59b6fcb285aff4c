import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { useTranslate } from '@/i18n/useTranslate';
import { ButtonGroup } from '@/kit/display/ButtonGroup';
import { screenWidth } from '@/platform/screenSize';

interface AddPhotosButtonProps {
  onPress: () => void;
  disabled?: boolean;
  /** Takes no touches at all for now. */
  isUntouchable?: boolean;
  testID?: string;
  /** A tooltip that points at it. */
  children?: ReactNode;
}

const LETTER = 11;

/** Lies over the bottom of a screen full of photos. */
export function AddPhotosButton({
  onPress,
  disabled,
  isUntouchable,
  children,
  testID = 'btnAddPhotosAndVideos',
}: AddPhotosButtonProps) {
  const t = useTranslate();
  const text = t('contents.addPhotosAndVideos');
  return (
    <ButtonGroup position="bottom" style={[styles.bottom, isUntouchable && styles.untouchable]}>
      <ButtonCTA
        type="extended-fab"
        // Some languages need many words for it, and some phones are narrow.
        size={text.length * LETTER > screenWidth - 80 ? 'small' : 'large'}
        text={text}
        numberOfLines={1}
        adjustsFontSizeToFit
        testID={testID}
        disabled={disabled}
        onPress={onPress}
        style={styles.button}
      />
      {children}
    </ButtonGroup>
  );
}

const styles = StyleSheet.create({
  bottom: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  untouchable: { pointerEvents: 'none' },
  button: { minHeight: 44, paddingHorizontal: 16 },
});
