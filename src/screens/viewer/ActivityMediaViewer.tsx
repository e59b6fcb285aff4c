/*
 * Pages through the photos and videos exchanged with a friend and connects each one with its
 * comments, download and deletion. The position picks the current item, and the item's id gives
 * the md5 under which its comments are requested and shown. Comments and the submitting flag live
 * in the store, while the sheet, the download dialogue and the delete action are mounted here and
 * reached through refs. What is offered depends on where the viewer was opened from and on whether
 * the item still exists.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Loader } from '@/components/loader/Loader';
import { NoInternetBar } from '@/components/NoInternetBar';
import * as types from '@/core/actionTypes';
import type { FriendMediaItem } from '@/core/records/friendRecords';
import { getMD5 } from '@/core/storageKeys';
import { useTranslate } from '@/i18n/useTranslate';
import { useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { ContentDetails } from '@/screens/viewer/overlay/ContentDetails';
import { useShowAll } from '@/screens/viewer/overlay/useShowAll';
import { ViewerButton } from '@/screens/viewer/overlay/ViewerButton';
import { DownloadDialogue } from '@/screens/viewer/saving/DownloadDialogue';
import { ViewerFooter } from '@/screens/viewer/shared/ViewerFooter';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';
import { CommentIcon } from './friend/CommentIcon';
import { CommentSheet, type CommentSheetHandle } from './friend/CommentSheet';
import {
  FriendActivitiesActions,
  type FriendActivitiesActionsHandle,
} from './friend/FriendActivitiesActions';
import { FriendViewerHeader } from './friend/FriendViewerHeader';
import { isMediaDeleted, storageKeyOf } from './friend/friendMedia';
import { useFriendDownload } from './friend/useFriendDownload';
import { contentViewerStyles } from './shared/contentViewerStyles';
import { ViewerPage } from './shared/ViewerPage';
import { useOnceOpen } from './useOnceOpen';
import { useViewerPosition } from './useViewerPosition';

const noItems: FriendMediaItem[] = [];

/** The photos and videos of one exchange with a friend, and what the two have said about them. */
export function ActivityMediaViewer() {
  const params = useRouteParams<'ActivityMediaViewer'>();
  // An exchange without an album gets -1, which fails the albumId > 0 test below, so its items
  // have no delete button.
  const { content = noItems, albumId = -1, timestamp = 0, friend = '', isReceived = false } = params;
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  // With no content the item becomes an empty object, so reading its id or caption gives undefined
  // instead of throwing.
  const { index, item = {}, setIndex } = useViewerPosition(content, params.index ?? 0);
  const { dialogue, download } = useFriendDownload();
  const comments = useRef<CommentSheetHandle>(null);
  const actions = useRef<FriendActivitiesActionsHandle>(null);
  // While an action is being submitted, the pages and the footer are told that they are covered,
  // and the loader is shown.
  const isSigning = useSelector((state: RootState) => state.friendActivities.actions.submitting);
  const folding = useShowAll(item.uniqueHtmlId ?? item.id);

  const md5 = getMD5(item.id);
  // Needs some content, no deleted mark in the route and no deleted mark on the item itself. The
  // last is checked per item, so one photo of an exchange can be gone while the next still has its
  // buttons.
  const isThere = content.length > 0 && !params.isDeleted && !isMediaDeleted(item.id);
  const isFromFeed = params.source === 'activityFeed';
  // A photo that is gone requests no comments and is not set as the selected one. The result also
  // holds back the download and delete buttons until it is true.
  const isOpen = useOnceOpen(() => {
    if (!isThere) return;
    dispatch({ type: types.GET_COMMENTS, payload: { md5, friendUsername: friend, timestamp } });
    dispatch({ type: types.SET_SELECTED_PHOTO, payload: { md5 } });
  }, index);
  // The effect does nothing but clean up. The comments are in the store and would outlive the
  // viewer, so leaving clears them.
  useEffect(() => () => void dispatch({ type: types.CLEAR_COMMENTS }), [dispatch]);

  // The action runs in the FriendActivitiesActions mounted at the end of the tree; until its ref
  // is filled, the optional call does nothing.
  const deleteMedia = () =>
    actions.current?.doAction({ s3Key: storageKeyOf(item), albumId, timestamp, friend }, () => {
      // The viewer closes before the callback of whoever opened it is called.
      close();
      params.callback?.();
    });

  // Opened from the feed, the header gets the real count and the comment button is left out; from
  // elsewhere the count is 0 and the button is there. Deleting asks for the most: an item that
  // exists, was received and belongs to an album.
  return (
    <ViewerPage photos={content} initialIndex={index} isCovered={isSigning} onPageChange={setIndex}>
      <FriendViewerHeader index={index} count={isFromFeed ? content.length : 0} onPressBack={close} />
      <ViewerFooter isCovered={isSigning}>
        <ContentDetails {...folding} caption={item.caption} />
        <View style={[contentViewerStyles.optionContainer2, styles.buttons]}>
          {isOpen && isThere && (
            <ViewerButton
              icon="download"
              label={t('contents.download')}
              testID="btnDownload"
              hasShadow
              onPress={() => download(item)}
            />
          )}
          {!isFromFeed && <CommentIcon md5={md5} onPress={() => comments.current?.open()} />}
          {isOpen && isThere && isReceived && albumId > 0 && (
            <ViewerButton
              icon="trash"
              label={t('common.delete')}
              testID="btnTrash"
              hasShadow
              onPress={deleteMedia}
            />
          )}
        </View>
        <NoInternetBar stack />
      </ViewerFooter>
      <CommentSheet
        ref={comments}
        opensAtOnce={!!params.openComments}
        fullName={params.fullName ?? ''}
        {...{ md5, friend, timestamp, isReceived }}
      />
      <DownloadDialogue ref={dialogue} />
      <FriendActivitiesActions ref={actions} />
      {isSigning && <Loader />}
    </ViewerPage>
  );
}

const styles = StyleSheet.create({ buttons: { marginBottom: 10 } });
