import { useEffect, useState } from 'react';
import { Animated, Modal, StyleSheet, View } from 'react-native';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { Spinner } from '@/kit/display/Spinner';
import { oneStop } from '@/kit/spoken/oneStop';
import { color } from '@/kit/theme/colorPalette';
import { useLatest } from '@/kit/useLatest';
import type { LoaderParams } from '@/navigation/params/commonRouteParams';

interface LoaderProps extends LoaderParams {
  tl?: TextKey;
  /** A second line, for work that can say how far it is; empty, it keeps its room until there is something to say. */
  progress?: string | undefined;
  isFullScreenModal?: boolean;
  navigation?: { goBack: () => void };
  route?: { params?: LoaderParams };
}

/**
 * Runs one piece of work behind a busy card. It closes first and answers its caller then, so that the caller
 * navigates from where the loader was. Once it has been left, nobody hears of the work any more.
 */
export function Loader({
  tl = 'common.loading',
  progress,
  isFullScreenModal,
  navigation,
  route,
  ...props
}: LoaderProps) {
  const t = useTranslate();
  const params = route?.params ?? {};
  const withBackgroundOverlay = params.withBackgroundOverlay ?? props.withBackgroundOverlay ?? true;
  const caller = useLatest({
    resolve: params.resolve ?? props.resolve,
    reject: params.reject ?? props.reject,
    close: navigation?.goBack,
  });
  const [opacity] = useState(() => new Animated.Value(0));

  // biome-ignore lint/correctness/useExhaustiveDependencies: the work starts once
  useEffect(() => {
    let isOpen = true;
    const settle = (outcome: 'resolve' | 'reject') => (value?: unknown) => {
      if (!isOpen) return;
      isOpen = false;
      const { close, [outcome]: answer } = caller.current;
      close?.();
      answer?.(value);
    };
    (params.callback ?? props.callback)?.(settle('resolve'), settle('reject'));
    Animated.timing(opacity, { toValue: 1, duration: 300, useNativeDriver: true }).start();
    return () => {
      isOpen = false;
    };
  }, []);

  const content = (
    <View style={styles.layer} onStartShouldSetResponder={() => true} testID="loader">
      {withBackgroundOverlay && <Animated.View style={[styles.dim, { opacity }]} />}
      <View {...oneStop([t(tl), progress].filter(Boolean).join(', '))} style={styles.card}>
        <Spinner accessible={false} size="large" color={color.blue} />
        <NText tl={tl} mt={8} color="black" />
        {progress !== undefined && <NText text={progress || '\u00a0'} typeScale="bodySmall" color="grey04" />}
      </View>
    </View>
  );
  if (!isFullScreenModal) return content;
  return (
    <Modal
      accessibilityLabel={t(tl)}
      transparent
      statusBarTranslucent
      animationType="none"
      onRequestClose={navigation?.goBack}
    >
      {content}
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 9999, alignItems: 'center', justifyContent: 'center' },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: '#00000085' },
  card: {
    padding: 20,
    borderRadius: 8,
    alignItems: 'center',
    backgroundColor: 'white',
    elevation: 4,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.15)',
  },
});
