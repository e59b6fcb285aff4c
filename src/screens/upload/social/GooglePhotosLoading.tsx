/*
 * Shows a spinner with two lines of text while the collections are on their way, or the offline
 * view when there is no connection to wait for.
 */
import { StyleSheet, View } from 'react-native';
import { OfflineEmpty } from '@/components/contentList/OfflineEmpty';
import { useLargeText } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import { Loading } from '@/kit/display/Loading';

/** Stands for the collections of an outside account until they are there. */
export function GooglePhotosLoading({ isConnected }: { isConnected: boolean }) {
  const largeText = useLargeText();
  // Gets no `onPress`, as this component is given nothing that could start a reload.
  if (!isConnected) return <OfflineEmpty />;
  return (
    <View style={styles.upperHalf}>
      <Loading indeterminate />
      <LegacyTText tl="common.loading" textStyle="title2" color="black" style={styles.title} />
      <LegacyTText
        tl="contents.fetchingLatest"
        textStyle={largeText ? 'subhead' : 'footnote'}
        color="grey03"
        textAlign="center"
      />
    </View>
  );
}

/**
 * The minimum height gives the spinner room to be centred in; without it the block would shrink to
 * its content and stick to the top.
 */
const styles = StyleSheet.create({
  upperHalf: { minHeight: 360, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 32 },
  title: { marginTop: 16, marginBottom: 4 },
});
