/*
 * Draws one row of the upload list: picture, file name, and below it either a progress bar or a
 * line of text. The status in the item's meta decides between them together with `sent`, the share
 * already transferred. The row is memoized, so it renders again only when its item object or its
 * number changes.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { NText } from '@/components/text/NText';
import { UPLOAD_STATUS_COMPLETED, UPLOAD_STATUS_ERROR } from '@/core/records/uploadRecords';
import type { Translate } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { ProgressBar } from '@/kit/display/ProgressBar';
import { KitImage } from '@/kit/image/KitImage';
import { color } from '@/kit/theme/colorPalette';
import type { QueuedItem } from '@/state/upload/uploadSlice';

/**
 * The list computes its scroll offsets from this height, so the row's style has to use the same
 * number.
 */
export const UPLOADING_ROW_HEIGHT = 72;

interface UploadingFileRowProps {
  item: QueuedItem;
  /** From 0 to 1, as far as the file has been sent. */
  sent: number;
}

/**
 * A failed file shows its own status label if it has one. Whatever is neither failed nor completed
 * reads as queued, which is seen only while nothing has been sent.
 */
function stateText(t: Translate, { meta }: QueuedItem) {
  if (meta?.status === UPLOAD_STATUS_ERROR) return meta.statusLabel ?? t('contents.uploadFailed');
  return t(meta?.status === UPLOAD_STATUS_COMPLETED ? 'contents.uploaded' : 'common.queued');
}

/** One file of the running upload. It counts as uploaded when the service has said so, not with its last byte. */
export const UploadingFileRow = memo(function UploadingFileRow({ item, sent }: UploadingFileRowProps) {
  const t = useTranslate();
  const status = item.meta?.status;
  const isFailed = status === UPLOAD_STATUS_ERROR;
  // Failure counts as done here, so a file that broke off at 0.6 shows its error and not a bar
  // stuck at 60 percent. At 1 without a completed status, the full bar stays.
  const isDone = status === UPLOAD_STATUS_COMPLETED || isFailed;
  // `||` also passes over empty strings, so the next path is tried; with none left, the image gets
  // a null source.
  const picture = ('thumbnail' in item && item.thumbnail) || item.fullFilePath || item.uri;
  return (
    <View style={styles.row} testID="uploadingFile">
      <KitImage source={picture ? { uri: picture } : null} resizeMode="cover" style={styles.picture} />
      <View style={styles.texts}>
        <NText text={item.fileName} allowFontScaling={false} numberOfLines={1} />
        <View style={styles.state}>
          {sent > 0 && !isDone ? (
            <ProgressBar
              label={item.fileName ?? t('contents.uploading')}
              progress={sent}
              height={4}
              style={styles.bar}
            />
          ) : (
            <NText
              typeScale="bodySmall"
              color={isFailed ? 'red' : undefined}
              allowFontScaling={false}
              numberOfLines={1}
            >
              {stateText(t, item)}
            </NText>
          )}
        </View>
      </View>
    </View>
  );
});

/**
 * The fixed height of `state` keeps the name in place when the bar gives way to text.
 */
const styles = StyleSheet.create({
  row: {
    height: UPLOADING_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
  },
  picture: { width: 56, height: 56, borderRadius: 4, backgroundColor: color.grey01 },
  texts: { flex: 1, gap: 2 },
  state: { height: 20, justifyContent: 'center' },
  bar: { marginVertical: 0 },
});
