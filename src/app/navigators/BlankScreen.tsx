import { StyleSheet, View } from 'react-native';
import { NoInternetBar } from '@/components/NoInternetBar';
import { Spinner } from '@/kit/display/Spinner';

/** Covers everything while the application changes hands or waits for its first data. */
export const BlankScreen = () => (
  <View style={styles.page} testID="blankScreen">
    <Spinner />
    <NoInternetBar />
  </View>
);

const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    zIndex: 9999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
});
