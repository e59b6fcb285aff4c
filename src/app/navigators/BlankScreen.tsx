import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { NoInternetBar } from '@/components/NoInternetBar';
import i18n from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';

/** Covers everything while the application changes hands or waits for its first data. */
export const BlankScreen = () => (
  <View style={styles.page} testID="blankScreen">
    <ActivityIndicator accessibilityLabel={i18n.t('common.loading')} size="large" color={color.blue} />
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
