import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import i18n from '@/i18n/i18n';
import { ProgressBar } from '@/kit/display/ProgressBar';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';
import { color, transparentize } from '@/kit/theme/colorPalette';

export interface BottomNotificationProps {
  enabled?: boolean;
  theme?: 'normal' | 'alert';
  elapsed?: number;
  total?: number;
  progressMessage?: string;
  linkMessage?: string;
  onProgressViewTapped?: () => void;
  /** Folds the strip by itself after a while; it has no arrow then. */
  autoHide?: boolean;
  progressHeight?: number;
  style?: StyleProp<ViewStyle>;
}

const slide = { duration: 500 };
const SHOWN_FOR = 3000;

/** A strip above the tabs: how far something is, or a warning. */
export function BottomNotification(props: BottomNotificationProps) {
  const { enabled = false, theme = 'normal', elapsed = 0, total = 1, autoHide = false } = props;
  const { progressMessage = '', linkMessage = '', onProgressViewTapped, progressHeight = 48 } = props;
  const [isFolded, setFolded] = useState(false);
  const height = useSharedValue(1);

  useEffect(() => {
    setFolded(false);
    if (!enabled || !autoHide) return undefined;
    const wait = setTimeout(() => setFolded(true), slide.duration + SHOWN_FOR);
    return () => clearTimeout(wait);
  }, [enabled, autoHide]);
  useEffect(() => {
    height.value = withTiming(enabled && !isFolded ? progressHeight : 1, slide);
  }, [enabled, isFolded, progressHeight, height]);
  const strip = useAnimatedStyle(() => ({ height: height.value }));

  if (!enabled) return null;
  const isNormal = theme === 'normal';
  const progress = elapsed / Math.max(total, 1);
  return (
    <Animated.View style={[styles.strip, isNormal ? styles.normal : styles.alert, strip]}>
      {isNormal && <ProgressBar progress={progress} indeterminate={progress === 0} style={styles.progress} />}
      <View style={[styles.row, props.style]}>
        <TouchableOpacity
          disabled={!isNormal || !onProgressViewTapped}
          onPress={onProgressViewTapped}
          style={styles.message}
        >
          <KitText textStyle="footnote" color={isNormal ? 'mistBlue05' : 'white'}>
            {progressMessage}
            {!!linkMessage && <KitText color="blue">{linkMessage}</KitText>}
          </KitText>
        </TouchableOpacity>
        {isNormal && !autoHide && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={i18n.t('common.close')}
            hitSlop={15}
            onPress={() => setFolded(true)}
            style={styles.arrow}
          >
            <LumoraIcon name="arrow-down" testID="ArrowDown" size={14} color="mistBlue05" />
          </TouchableOpacity>
        )}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  strip: { alignItems: 'center', overflow: 'hidden' },
  normal: { backgroundColor: color.mistBlue03 },
  alert: { backgroundColor: transparentize(color.yellow, 30) },
  progress: { width: '100%', marginVertical: 0 },
  row: { flexDirection: 'row', width: '100%', marginTop: 10 },
  message: { flex: 1, alignItems: 'center' },
  arrow: { right: 15 },
});
