/*
 * Shows the album cover as it will look, with photo, date, name and message, and saves it on
 * confirmation. The message and photo come from the route params, while the name and start come
 * from the store. Saving runs through saveCover, and leaveCover then decides where the host lands.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Image } from '@/components/image/Image';
import { PreviewCard } from '@/components/message/PreviewCard';
import { NText } from '@/components/text/NText';
import { WizardPage } from '@/components/wizard/WizardPage';
import i18n from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';
import { useRouteParams } from '@/navigation/navigation';
import { useCreateSelectEventDetailsByEventHostId } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { useBusyTask } from '../useBusyTask';
import { leaveCover } from './leaveCover';
import { saveCover } from './saveCover';

/**
 * The day is that of the device's time zone: an instant at 23:30 UTC reads as the next day on a
 * phone two hours ahead.
 */
const longDate = (instant: string) =>
  new Date(instant).toLocaleDateString(i18n.locale, { year: 'numeric', month: 'long', day: 'numeric' });

export function EventAlbumCoverPreview() {
  const {
    eventId = 0,
    message = '',
    exportAssets: [photo] = [],
    mode,
  } = useRouteParams<'EventAlbumCoverPreview'>();
  const dispatch = useAppDispatch();
  const { name, startAt } = useSelector(useCreateSelectEventDetailsByEventHostId({ eventId }));
  // Navigation is handed back as a function after the save, so when saveCover rejects there is
  // nothing to leave with and the host stays on the preview. The doneKey lets the checklist
  // celebrate the cover step; in edit mode leaveCover does not open the checklist.
  const [loading, save] = useBusyTask(async () => {
    if (photo) await saveCover(eventId, message, photo, dispatch);
    return () => leaveCover(eventId, mode, 'addAlbumCover');
  });
  return (
    <WizardPage
      titleTl="events.albumPreview"
      descriptionTl="events.albumPreviewBody"
      button={{
        tl: mode === 'edit' ? 'common.updateNow' : 'common.next',
        loading,
        disabled: !photo,
        onPress: save,
      }}
    >
      <PreviewCard style={styles.card}>
        <View style={styles.photo}>
          {photo && <Image source={{ uri: photo.fullFilePath }} style={StyleSheet.absoluteFill} />}
        </View>
        <View style={styles.texts}>
          {!!startAt && <NText text={longDate(startAt)} typeScale="heading4" color="amber700" />}
          <NText text={name} typeScale="heading3" numberOfLines={2} />
          <NText text={message} typeScale="bodySmall" color="grey700" />
        </View>
      </PreviewCard>
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 370 },
  photo: { height: 190, backgroundColor: color.grey100 },
  texts: { padding: 16, gap: 8 },
});
