/*
 * Shows either a button for picking a photo or video, or the present media with a button that
 * removes it. Which of the two appears depends on what `useDraftMedia` makes of the draft, as the
 * component keeps no state of its own. Picks and removals go up through the callbacks, and the
 * parent answers with a changed draft.
 */
import { StyleSheet, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { LegacyTText } from '@/components/text/LegacyTText';
import { UPLOAD_PREVIEW_SINGLE } from '@/core/featureConstants';
import { UP_INTENT_GIFTING, type UploadItem } from '@/core/records/uploadRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import type { GreetingDraft } from '@/navigation/params/giftsRouteParams';
import { useGiftPicker } from '../useGiftPicker';
import { MediaPicture } from './MediaPicture';
import { useDraftMedia } from './useDraftMedia';

interface AddItemProps {
  draft: GreetingDraft;
  onPick: (items: UploadItem[]) => void;
  onRemove: () => void;
}

/**
 * Kept outside the component, so the picker gets the same object in each render.
 */
const oneItem = { maxItems: 1, intent: UP_INTENT_GIFTING, maxVideoLength: 60 } as const;

/** The place of the greeting's one photo or video. */
export function AddItem({ draft, onPick, onRemove }: AddItemProps) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { media, openMedia } = useDraftMedia(draft);
  // Hands the items to the parent first, then leaves the picker's preview for the editor of the
  // same gift.
  function onFinishPreview(items: UploadItem[]) {
    onPick(items);
    navigation.returnTo('AddNewGreetings', { giftId: draft.giftId });
  }
  const pick = useGiftPicker('add_items', { previewMode: UPLOAD_PREVIEW_SINGLE, onFinishPreview }, oneItem);

  // This covers a greeting that never had media as well as one whose stored media has just been
  // removed in the draft; both can get a new pick.
  if (!media) {
    return (
      <GuardedButton throttleTime={800} onPress={pick} style={styles.add}>
        <LumoraIcon name="plus-thick-small" size={28} color="teal700" />
        <LegacyTText tl="playlists.gifting.addPhotoOrVideo" color="teal700" style={styles.label} />
      </GuardedButton>
    );
  }
  // The remove button comes after the picture so that it is drawn over it and takes the presses in
  // its corner.
  return (
    <View style={styles.card}>
      <MediaPicture media={media} onPress={openMedia} style={styles.picture} />
      <GuardedButton accessibilityLabel={t('common.remove')} onPress={onRemove} style={styles.remove}>
        <View style={styles.disc}>
          <LumoraIcon name="plus-thick" size={14} color="white" />
        </View>
      </GuardedButton>
    </View>
  );
}

/**
 * The cross on the remove button is a plus icon turned by the 45 degrees of `disc`. The padding of
 * `remove` makes the button larger than its disc: 28 + 2 × 8 = 44 points on each side.
 */
const styles = StyleSheet.create({
  add: {
    minHeight: 56,
    marginTop: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderRadius: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: color.teal400,
    backgroundColor: color.teal50,
  },
  label: { flexShrink: 1 },
  card: { marginTop: 16 },
  picture: { height: 220, borderRadius: 8, backgroundColor: color.grey900 },
  remove: { position: 'absolute', top: 0, right: 0, padding: 8 },
  disc: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
    transform: [{ rotate: '45deg' }],
  },
});
