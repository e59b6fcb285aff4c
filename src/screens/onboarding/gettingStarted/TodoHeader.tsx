/*
 * Draws the heading of the list with a subtitle beneath it, which fades in when it differs from
 * the one shown at the start.
 */
import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';

interface TodoHeaderProps {
  titleTl: TextKey;
  /** Its key tells one text from the next, which fades in. */
  subtitle: ReactElement | null;
}

export function TodoHeader({ titleTl, subtitle }: TodoHeaderProps) {
  // The state is never set again, so it keeps the key of the first render and the opening subtitle
  // appears at once. A change from "hint" to "some" remounts the animated view and fades it in.
  const [first] = useState(subtitle?.key);
  const isFirst = subtitle?.key === first;
  return (
    <View style={styles.header}>
      <NText role="heading" typeScale="heading1" color="grey900" align="center" mb={12} tl={titleTl} />
      <Animated.View key={subtitle?.key} entering={isFirst ? undefined : FadeIn.duration(600)}>
        {subtitle}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { marginTop: 56, marginHorizontal: 24, marginBottom: 20 },
});
