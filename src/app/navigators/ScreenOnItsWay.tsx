import { StyleSheet, View } from 'react-native';
import { NoInternetBar } from '@/components/NoInternetBar';
import { useIsShownFor } from '@/components/useIsShownFor';
import { Spinner } from '@/kit/display/Spinner';

/** Most code is there before anybody could read a message. */
const PATIENCE = 500;

/** A screen whose code is still on its way: empty for a moment; what lies beneath an overlay stays visible. */
export function ScreenOnItsWay() {
  const isLate = useIsShownFor(PATIENCE);
  if (!isLate) return null;
  return (
    <View style={styles.page}>
      <Spinner />
      <NoInternetBar />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
