/*
 * Lays out a page as a column: the content takes the free height, and beneath it come the offline
 * bar when it is needed, the button, and a space that grows with the keyboard. Since that space
 * stands last, its growth pushes the button up and shrinks the content.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ButtonCTA, type ButtonCTAProps } from '@/components/buttons/ButtonCTA';
import { NoInternetBar } from '@/components/NoInternetBar';
import { ButtonGroup } from '@/kit/display/ButtonGroup';
import { color } from '@/kit/theme/colorPalette';
import { selectIsConnected } from '@/state/selectors';
import { KeyboardSpace } from './KeyboardSpace';

interface ButtonPageProps {
  /** The one way on, always in reach. */
  button: Pick<ButtonCTAProps, 'tl' | 'testID' | 'disabled' | 'onPress'>;
  /** Whether the way on needs the connection. */
  isOnlineOnly?: boolean;
  children: ReactNode;
}

export function ButtonPage({ button, isOnlineOnly = false, children }: ButtonPageProps) {
  // The connection decides only about the bar. The button isn't disabled by it; that stays with
  // the caller's `button.disabled`.
  const isConnected = useSelector(selectIsConnected);
  return (
    <View style={styles.page}>
      <View style={styles.content}>{children}</View>
      {isOnlineOnly && !isConnected && (
        <View style={styles.offline}>
          <NoInternetBar stack />
        </View>
      )}
      <ButtonGroup position="bottom">
        <ButtonCTA type="extended-fab" size="large" {...button} />
      </ButtonGroup>
      <KeyboardSpace />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  content: { flex: 1 },
  // The button reaches up over what stands above it.
  offline: { paddingBottom: 26 },
});
