import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SignInBackground } from '@/assets/pictures/backgrounds';
import { FieldScroll } from '@/components/pages/FieldScroll';
import { AboveKeyboard } from '@/kit/screenFrame/AboveKeyboard';
import { color } from '@/kit/theme/colorPalette';

interface AccountPageProps {
  header?: ReactNode;
  /** Stands over the screen: the keyboard bar, dialogs. */
  overlay?: ReactNode;
  children: ReactNode;
}

/** The ground of the screens of a signed-out user: a form that scrolls where the screen or the keyboard leaves no room. */
export function AccountPage({ header, overlay, children }: AccountPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <View aria-hidden style={styles.background}>
        <SignInBackground />
      </View>
      <AboveKeyboard style={[styles.fill, { paddingTop: top }]}>
        {header}
        <FieldScroll bounces={false} contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
          {children}
        </FieldScroll>
      </AboveKeyboard>
      {overlay}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  background: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  fill: { flex: 1 },
  content: { flexGrow: 1, width: '100%', maxWidth: 480, alignSelf: 'center', paddingHorizontal: 24 },
});
