import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import type { TextKey, TextOptions } from '@/i18n/i18n';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';

interface ContentSourceProps {
  titleTl: TextKey;
  descriptionTl?: TextKey;
  descriptionTp?: TextOptions;
  onPress: () => void;
  /** Rendered in place of the glyph. */
  iconComponent?: ReactNode;
  iconName?: GlyphName;
  iconSize?: number;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** One place that photos can come from. */
export const ContentSource = memo(function ContentSource(props: ContentSourceProps) {
  const { titleTl, descriptionTl, descriptionTp, onPress, iconComponent, testID, style } = props;
  const { iconName = 'check', iconSize = 21 } = props;
  return (
    <GuardedButton
      checkConnection
      throttleTime={800}
      onPress={onPress}
      testID={testID}
      style={[styles.card, style]}
    >
      <View style={styles.icon}>
        {iconComponent ?? <LumoraIcon name={iconName} size={iconSize} color="teal700" />}
      </View>
      <View style={styles.texts}>
        <NText tl={titleTl} typeScale="heading4" />
        {descriptionTl && <NText tl={descriptionTl} tp={descriptionTp} typeScale="bodyxs" />}
      </View>
    </GuardedButton>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: color.grey200,
    borderRadius: 12,
    backgroundColor: color.white,
  },
  icon: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.teal100,
  },
  texts: { flex: 1 },
});
