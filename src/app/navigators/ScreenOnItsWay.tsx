import { StyleSheet, View } from 'react-native';
import { NoInternetBar } from '@/components/NoInternetBar';
import { useIsShownFor } from '@/components/useIsShownFor';
import { Spinner } from '@/kit/display/Spinner';

/** Most code is there before anybody could read a message. */
const PATIENCE = 500;

/**
 * A screen whose code is still on its way: empty for a moment; what lies beneath an overlay stays visible.
 * The tabs have a strip of their own that says "no connection".
 */
export function ScreenOnItsWay({ isTab }: { isTab: boolean }) {
  const isLate = useIsShownFor(PATIENCE);
  if (!isLate) return null;
  return (
    <View style={styles.page}>
      <Spinner />
      {!isTab && <NoInternetBar />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
