/*
 * Requests the details of one photo and shows them as rows of icon and text in a dialog. The
 * request goes out as a Redux action; the answer is read from the store, while a failure comes
 * back through a callback in the payload. describePhoto turns the details, or their absence, into
 * finished texts, so the rows need no checks of their own.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { LegacyTText } from '@/components/text/LegacyTText';
import { GET_EXIF_DATA } from '@/core/actionTypes';
import type { PhotoDetails } from '@/core/records/socialRecords';
import { dateInLanguage } from '@/i18n/dateInLanguage';
import type { Translate } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { useRouteParams } from '@/navigation/navigation';
import type { DialogButton } from '@/navigation/params/dialogButton';
import { FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';
import { formatBytes } from './formatBytes';

const buttons: readonly DialogButton[] = [{ key: 'close', tl: 'common.close', textColor: 'blue' }];
const MISSING = '-';

/** The texts of the four rows; whatever the service does not know is a dash. */
function describePhoto(t: Translate, details: PhotoDetails | undefined, userFullName: string | undefined) {
  // Without details every field is undefined, and all six texts become dashes.
  const { sentBy, date, country, filename, fileSize, imageHeight, imageWidth } = details ?? {};
  // The sender is matched by full name, the only identity at hand here. Checking sentBy first
  // keeps two undefined names from counting as a match.
  const sender = sentBy && sentBy === userFullName ? t('common.me') : sentBy;
  // The date arrives in seconds and is multiplied to milliseconds: 86400 becomes 86400000, one day
  // after the epoch. Zero and empty strings count as unknown, like undefined. Height comes first
  // in pixels, so a height of 3000 and a width of 4000 read "3000 x 4000".
  return {
    sender: sender ? `${t('contents.sentBy')}${sender}` : MISSING,
    date: date ? dateInLanguage(date * 1000, 'MMM DD, YYYY') : MISSING,
    place: country || MISSING,
    name: filename || MISSING,
    pixels: imageHeight && imageWidth && fileSize ? `${imageHeight} x ${imageWidth}` : MISSING,
    size: fileSize ? formatBytes(fileSize) : MISSING,
  };
}

interface DetailRowProps {
  icon: GlyphName;
  text: string;
  /**
   * The most lines the text may take before it is cut off; one when left out.
   */
  lines?: number;
  /**
   * Placed under the text, in the same column beside the icon.
   */
  children?: ReactNode;
}

function DetailRow({ icon, text, lines = 1, children }: DetailRowProps) {
  return (
    <View style={styles.row}>
      <LumoraIcon name={icon} size={25} color="grey04" />
      <View style={styles.texts}>
        <KitText color="black" numberOfLines={lines}>
          {text}
        </KitText>
        {children}
      </View>
    </View>
  );
}

/** What the service knows about one photo. Nothing shows before a response, so that no dashes flash up. */
export function ExifDetailsDialog() {
  const t = useTranslate();
  const { pictureId, userFullName, isUnknown = false } = useRouteParams<'ExifDetailsDialog'>();
  // Reads the entry for this photo, so the dialog renders again once it arrives. Details already
  // in the store show on the first render.
  const details = useSelector((state: RootState) =>
    pictureId === undefined ? undefined : state.playlists.exifData?.[pictureId],
  );
  // Starts as true when the opener already knows that there is nothing to find, and the dashes
  // then show at once.
  const [hasFailed, setHasFailed] = useState(isUnknown);
  const dispatch = useAppDispatch();
  // Runs on mount and again when the photo changes, even if its details are already in the store.
  useEffect(() => {
    // Without an id there is nothing to request, so it counts as a failure; otherwise the dialog
    // would stay invisible for good.
    if (pictureId === undefined) return setHasFailed(true);
    dispatch({ type: GET_EXIF_DATA, payload: { pictureId, reject: () => setHasFailed(true) } });
  }, [dispatch, pictureId]);

  // Has to stay below the hooks, since React needs the same hooks to run on every render. After a
  // failure the dialog opens with whatever details exist.
  if (details === undefined && !hasFailed) return null;
  const { sender, date, place, name, pixels, size } = describePhoto(t, details, userFullName);
  return (
    <ActionDialog
      titleTl="contents.details"
      buttons={buttons}
      contentComponent={
        <View style={styles.body}>
          <LegacyTText tl="contents.details" color="black" textAlign="center" style={styles.title} />
          <DetailRow icon="user" text={sender} lines={2} />
          <DetailRow icon="datetime" text={date} />
          <DetailRow icon="location" text={place} lines={2} />
          <DetailRow icon="photo" text={name} lines={2}>
            <View style={styles.measures}>
              <KitText textStyle="subhead">{pixels}</KitText>
              <View style={styles.dot} />
              <KitText textStyle="subhead">{size}</KitText>
            </View>
          </DetailRow>
        </View>
      }
    />
  );
}

/**
 * The dot is a circle, its radius of 3 being half its size, and parts the pixels from the file
 * size. The measures may wrap when the row is narrow.
 */
const styles = StyleSheet.create({
  body: { padding: 20, gap: 16 },
  title: { fontFamily: FONT_FAMILY_BODY_BOLD, fontSize: 18 },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 2, paddingTop: 1 },
  measures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: color.grey04 },
});
