/*
 * Shows the terms page with nothing but a close button over its top corner, passing no bottom
 * controls.
 */
import { StyleSheet, View } from 'react-native';
import { CloseButton } from '@/components/buttons/CloseButton';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { TermsPage } from './TermsPage';

/** The terms to read, nothing to accept. */
export function TermsAndConditions() {
  const close = useCloseScreen();
  return (
    <TermsPage
      top={
        <View style={styles.disc}>
          <CloseButton iconName="close" onPress={close} style={styles.button} />
        </View>
      }
    />
  );
}

/**
 * The radius of 22 is half the button's 44, which makes the backing a full circle; change both
 * together.
 */
const styles = StyleSheet.create({
  disc: { borderRadius: 22, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
