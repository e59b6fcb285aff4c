import { memo, useEffect, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { useTabBarHeight } from '@/components/useTabBarHeight';
import * as types from '@/core/actionTypes';
import type { Translate } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { ProgressBar } from '@/kit/display/ProgressBar';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { useAnnouncement } from '@/kit/spoken/announce';
import { KitText } from '@/kit/text/KitText';
import { color, transparentize } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import type { RootState } from '@/state/rootState';
import { selectIsConnected, selectIsUploading } from '@/state/selectors';
import type { UploadState } from '@/state/upload/uploadSlice';
import { useAppDispatch } from '@/state/useAppDispatch';
import { completedCount } from './completedCount';
import { useCalmUpload } from './useCalmUpload';

interface BottomTabBarProps {
  styles?: StyleProp<ViewStyle>;
  /** Of the row with the message. */
  bottomStyle?: StyleProp<ViewStyle>;
}

const HEIGHT = 59;
const slide = { duration: 500 };

function uploadMessage(t: Translate, upload: UploadState): string {
  const { totalItems: total, isSocialUpload } = upload;
  if (isSocialUpload) return t('contents.uploadinProgress', { total });
  return t('contents.uploadProgress', { completed: completedCount(upload, total), total });
}

/** From then on the service works alone, and the next upload may begin. */
const selectIsHandedOver = ({ upload }: RootState) =>
  upload.isSocialUpload === true && upload.socialUploadStatus === 'processing';

/** Tells above the tab bar how far the upload is, or that there is no connection. */
export const BottomTabBar = memo(function BottomTabBar({ styles: style, bottomStyle }: BottomTabBarProps) {
  const dispatch = useAppDispatch();
  const isConnected = useSelector(selectIsConnected);
  const isUploading = useSelector(selectIsUploading);
  const isHandedOver = useSelector(selectIsHandedOver);
  const tabBarHeight = useTabBarHeight();
  const { bottom } = useSafeAreaInsets();

  useEffect(() => {
    if (isHandedOver) dispatch({ type: types.UPLOAD_SUCCESS });
  }, [isHandedOver, dispatch]);

  if (!isUploading && isConnected) return null;
  return (
    <View style={[styles.place, { bottom: bottom + tabBarHeight }, style]}>
      <Strip isConnected={isConnected} bottomStyle={bottomStyle} />
    </View>
  );
});

function Strip({
  isConnected,
  bottomStyle,
}: { isConnected: boolean } & Pick<BottomTabBarProps, 'bottomStyle'>) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const upload = useCalmUpload();
  // A connection that is lost for a moment must not change the colours under the user's eyes.
  const [isAlert] = useState(!isConnected);
  const shown = useSharedValue(1);
  const collapse = () => {
    shown.value = withTiming(1, slide);
  };
  useEffect(() => {
    shown.value = withTiming(HEIGHT, slide);
  }, [shown]);

  const { meta, totalItems, isSocialUpload } = upload;
  const progress = (meta.elapsed ?? 0) / Math.max(totalItems, 1);
  const textColor = isAlert ? 'white' : 'mistBlue05';
  const hasUpload = isConnected && totalItems > 0;
  // Not each photo that has arrived.
  useAnnouncement(t(hasUpload ? 'contents.uploading' : 'common.noInternetConnection'));
  return (
    <Animated.View
      role="status"
      style={[styles.strip, isAlert && styles.alert, useAnimatedStyle(() => ({ height: shown.value }))]}
    >
      {isAlert ? (
        <View style={styles.tint} />
      ) : (
        <ProgressBar
          label={t('contents.uploading')}
          progress={progress}
          indeterminate={progress === 0}
          style={styles.progress}
        />
      )}
      <View style={[styles.row, bottomStyle]}>
        <Pressable
          disabled={isAlert}
          accessibilityRole={isAlert ? 'text' : 'link'}
          onPress={() => navigation.returnTo('UploadingMonitor')}
          style={styles.message}
        >
          <KitText textStyle="footnote" color={textColor} numberOfLines={2} textAlign="center">
            {hasUpload ? uploadMessage(t, upload) : t('common.noInternetConnection')}
            {hasUpload && (
              <KitText textStyle="footnote" color="blue">
                {` ${t('common.viewProgress')}`}
              </KitText>
            )}
          </KitText>
        </Pressable>
        {isSocialUpload && !isAlert && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('common.close')}
            hitSlop={15}
            onPress={collapse}
            style={styles.close}
          >
            <LumoraIcon name="arrow-down" testID="ArrowDown" size={14} color="mistBlue05" />
          </Pressable>
        )}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, overflow: 'hidden', pointerEvents: 'box-none' },
  strip: { overflow: 'hidden', backgroundColor: color.mistBlue03 },
  // The page must not show through the words.
  alert: { backgroundColor: color.white },
  tint: { ...StyleSheet.absoluteFill, backgroundColor: transparentize(color.yellow, 30) },
  progress: { position: 'absolute', top: 0, left: 0, right: 0, marginVertical: 0 },
  row: { height: HEIGHT, flexDirection: 'row', alignItems: 'center' },
  message: { flex: 1, alignItems: 'center', paddingHorizontal: 16 },
  close: { position: 'absolute', right: 15 },
});
