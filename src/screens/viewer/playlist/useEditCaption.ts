/*
 * Builds the sheet row that opens the caption editor for the current item. The press is guarded,
 * then checks the connection, and passes the item with its playlist and social caption to the
 * editor's route.
 */
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import type { SocialCaption } from '@/core/records/socialRecords';
import { useGuardedPress } from '@/kit/press/pressGuards';
import { useAppNavigation } from '@/navigation/navigation';
import { captionOf } from '@/screens/viewer/overlay/detailTexts';
import { useToast } from '@/state/notifications/toastHooks';
import { captionLabel, openingGuard, type ViewerAction } from '../viewerAction';

interface CaptionedSlide {
  item: PlaylistSlide | undefined;
  playlistId: number;
  snsComment: SocialCaption;
  /**
   * May answer at once or later; the await in edit takes both.
   */
  isOnline: () => boolean | Promise<boolean>;
}

/** The sheet's row that leads to the caption editor. */
export function useEditCaption(captioned: CaptionedSlide): ViewerAction {
  const { item, playlistId, snsComment, isOnline } = captioned;
  const navigation = useAppNavigation();
  const toast = useToast();
  async function edit() {
    if (!(await isOnline())) return toast.offline();
    // Checked after the await, because the user may have left the screen meanwhile and the editor
    // would then open over another one.
    if (!item || !navigation.isFocused()) return;
    navigation.navigate('AddOrUpdateCaption', {
      content: item,
      category: item.category,
      contentGroup: 'playlist',
      contentGroupId: playlistId,
      playlistItemId: item.playlistItemId,
      snsComment,
    });
  }
  return {
    testID: 'EditCaption',
    tl: captionLabel(captionOf(item, snsComment)),
    onPress: useGuardedPress(edit, openingGuard),
  };
}
