/*
 * Shows an album's items from the store on the full screen and offers the actions that the route's
 * feature flags allow. The position selects the current item, which the likes, the details and the
 * caption editor all follow. useAlbumPager adds its own props to the viewer, and a window around
 * the index decides which likes to load. Deletion goes through AlbumActionsComponent, which is
 * mounted inside the viewer for that purpose.
 */
import { useRef } from 'react';
import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import { DOWNLOAD_FROM_ALBUM_ANALYTICS } from '@/core/contentAnalyticsEvents';
import type { AlbumPicture } from '@/core/records/albumRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { useGuardedPress } from '@/kit/press/pressGuards';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import {
  AlbumActionsComponent,
  type AlbumActionsHandle,
} from '@/screens/albums/shared/AlbumActionsComponent';
import { useAlbumPager } from '@/screens/albums/shared/useAlbumPager';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';
import { selectAlbum } from '@/state/viewer/contentViewerSelectors';
import { ContentViewer } from './ContentViewer';
import { useAlbumLikes } from './likes/useAlbumLikes';
import { useLikeWindow } from './likes/useLikeWindow';
import { useOnceOpen } from './useOnceOpen';
import { useShowDetails } from './useShowDetails';
import { useViewerPosition } from './useViewerPosition';
import { captionLabel, openingGuard, openViewerSheet } from './viewerAction';

/**
 * Kept outside the component so that an album without content gives the hooks the same empty array
 * on each render.
 */
const noPictures: AlbumPicture[] = [];

/** The items of a cloud album on the full screen; the album's own screen loads them. */
export function AlbumContentViewer() {
  const t = useTranslate();
  const params = useRouteParams<'AlbumContentViewer'>();
  const { contentGroupId: albumId = -1, feature = {} } = params;
  const dispatch = useAppDispatch();
  const toast = useToast();
  const navigation = useAppNavigation();
  const actions = useRef<AlbumActionsHandle>(null);
  // Both an album missing from the store and one whose content isn't there yet end up as the empty
  // list.
  const items = useSelector((state: RootState) => selectAlbum(state, albumId)?.content) ?? noPictures;
  const { pages } = useAlbumPager(albumId, { withLikes: true });
  const { index, item, setIndex } = useViewerPosition(items, params.index ?? 0);

  const { overlay, loadLikes } = useAlbumLikes(item);
  // Shares loadLikes with the hook above, so the likes fetched for neighbouring items come from
  // the same source as the overlay of the current one.
  useLikeWindow({ items, index, load: loadLikes });
  useOnceOpen(() => {
    dispatch({ type: types.GET_ALBUMS });
    dispatch({ type: types.GET_SOCIAL_NAMES });
  });

  // The id is optional because an empty album has no current item.
  const showDetails = useShowDetails(item?.id);
  const editCaption = useGuardedPress(
    () =>
      navigation.navigate('AddOrUpdateCaption', {
        content: item,
        contentGroup: 'album',
        contentGroupId: albumId,
      }),
    openingGuard,
  );

  // The call goes through the ref and does nothing until AlbumActionsComponent is mounted. The
  // toast hangs on onSuccess, so a failed deletion isn't announced as done.
  function deleteContent({ id }: AlbumPicture) {
    const text = t('contents.itemDeleted', { count: 1 });
    actions.current?.doAction(
      { type: types.DELETE_ALBUM_CONTENT, albumId, itemIds: [id], isRotateEnabled: true },
      { onSuccess: () => toast.say(text) },
    );
  }

  // Each flag that is off leaves a falsy entry in place of its row. Without a feature param none
  // of the three rows appears, and a video gets no details row even when showItemDetails is on.
  function openSheet() {
    if (!item) return;
    openViewerSheet(navigation, [
      feature.showItemDetails &&
        !item.videoUrl && { testID: 'ShowDetails', tl: 'contents.showDetails', onPress: showDetails },
      feature.editContentCaption && {
        testID: 'EditCaption',
        tl: captionLabel(item.caption),
        onPress: editCaption,
      },
      feature.deleteContent && {
        testID: 'PermanentDelete',
        tl: 'common.permanentDelete',
        textColor: 'red',
        // Holds the item that was current when the sheet opened, so a later change of page can't
        // redirect the deletion to another picture.
        onPress: () => deleteContent(item),
      },
    ]);
  }

  return (
    <ContentViewer
      {...overlay}
      items={items}
      index={index}
      onPageChange={setIndex}
      {...pages}
      onPressMore={openSheet}
      downloadEvent={DOWNLOAD_FROM_ALBUM_ANALYTICS}
    >
      <AlbumActionsComponent ref={actions} route="AlbumContentViewer" />
    </ContentViewer>
  );
}
