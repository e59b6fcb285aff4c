import { StyleSheet } from 'react-native';
import { BottomTabBar } from '@/components/upload/BottomTabBar';

/** The progress of an upload on a page without a tab bar. */
export const UploadStrip = () => <BottomTabBar styles={styles.strip} />;

const styles = StyleSheet.create({ strip: { marginBottom: -24 } });
