/*
 * Builds the picker's options from the caller's, whose alert texts and flags are overwritten by
 * those set here.
 */
import type { PickerOptions } from '@/core/records/assetRecords';
import { UP_INTENT_EVENT, UP_INTENT_GIFTING, type UploadIntent } from '@/core/records/uploadRecords';
import i18n from '@/i18n/i18n';
import type { getUserFeatureVideo } from '@/state/upload/userFeatureVideo';

type VideoFeature = ReturnType<typeof getUserFeatureVideo>;

function longVideoText({ isEnabled, videoLength }: VideoFeature) {
  const minutes = Math.floor(videoLength / 60);
  // Whole minutes, rounded down: 150 gives 2. Below 60 the division gives 0, and the plain number
  // is kept, so 45 stays 45.
  const maxVideoLength = minutes || videoLength;
  if (!isEnabled) return i18n.t('extendedVideo.alertBodySeconds', { maxVideoLength });
  return i18n.t(minutes <= 1 ? 'extendedVideo.alertBodyMinute' : 'extendedVideo.alertBodyMinutes', {
    maxVideoLength,
  });
}

/** Gifts and events have a video length of their own; which of them may set it is up to the source. */
export function pickOptions(
  options: PickerOptions | undefined,
  feature: VideoFeature,
  intentsWithLength: (UploadIntent | undefined)[] = [UP_INTENT_GIFTING, UP_INTENT_EVENT],
) {
  // For an intent outside the list the caller's length is dropped. A missing or zero length falls
  // through to that of the feature, because `||` below takes 0 for absent.
  const own = intentsWithLength.includes(options?.intent) ? options?.maxVideoLength : undefined;
  return {
    ...options,
    maxVideoLength: own || feature.videoLength,
    alertTitle: i18n.t('extendedVideo.alertTitle'),
    alertBody: longVideoText(feature),
    alertNBtn: '',
    alertPBtn: i18n.t('common.ok'),
    hasFeatureEnabled: 'false',
    isDontShowAlert: 'false',
  };
}
