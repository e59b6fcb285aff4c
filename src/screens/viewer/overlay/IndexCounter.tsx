/*
 * Turns a zero-based index into the position a person counts, so index 2 of 12 reads as the third;
 * an empty list shows nothing either.
 */
import { View } from 'react-native';
import { NText } from '@/components/text/NText';
import { contentViewerStyles } from '@/screens/viewer/shared/contentViewerStyles';

/** "3/12"; a single item needs none. */
export function IndexCounter({ index, count }: { index: number; count: number }) {
  if (count <= 1) return null;
  return (
    <View style={contentViewerStyles.indexCounter}>
      <NText text={`${index + 1}/${count}`} typeScale="bodySmall" color="white" testID="indexCounter" />
    </View>
  );
}
