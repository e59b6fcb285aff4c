import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { NoInternetBar } from '@/components/NoInternetBar';
import i18n from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';

/** Most code is there before anybody could read a message. */
const PATIENCE = 500;

/** A page whose code is still on its way: empty for a moment; what lies beneath an overlay stays visible. */
export function ScreenOnItsWay() {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  if (!isLate) return null;
  return (
    <View style={styles.page}>
      <ActivityIndicator accessibilityLabel={i18n.t('common.loading')} size="large" color={color.blue} />
      <NoInternetBar />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
