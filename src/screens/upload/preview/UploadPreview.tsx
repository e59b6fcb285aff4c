/*
 * Runs the preview of the picked items: a pager, the controls over it, and a trimmer or photo
 * editor on top. The items live in the store; their captions are also held here and are joined to
 * the items when sending. The page that the pager reports decides which item the title, caption
 * and tools refer to, and a pressed thumbnail scrolls the pager instead of setting the page
 * itself. Sending takes one of two paths, depending on whether the items come from an outside
 * source.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { endSharedWindow } from '@/components/buttons/pressChain';
import { GalleryPager, type GalleryPagerHandle } from '@/components/gallery/GalleryPager';
import { Loader } from '@/components/loader/Loader';
import { useHardwareBack } from '@/components/useHardwareBack';
import { isEnabledFeature } from '@/core/account/accountFeatures';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { ADD_COMMENT_ANALYTICS } from '@/core/contentAnalyticsEvents';
import { IMGLY_PHOTO_SDK, UP_EDITING, UPLOAD_PREVIEW_MULTI } from '@/core/featureConstants';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { analytics } from '@/platform/analytics';
import { mediaPicker } from '@/platform/mediaPicker';
import { isVideoType } from '@/platform/mediaPicker/selectionLimits';
import { orientation } from '@/platform/orientation';
import { PhotoEditor } from '@/screens/upload/editor/PhotoEditor';
import { useEditVideo } from '@/screens/upload/editor/useEditVideo';
import { VideoTrimmer } from '@/screens/upload/editor/VideoTrimmer';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import { addMoreOptions } from './addMoreOptions';
import { dropPicks } from './dropPicks';
import { PreviewControls } from './PreviewControls';
import { PreviewHeader } from './PreviewHeader';
import { TOOLS_WINDOW } from './PreviewTool';
import { ThumbnailStrip } from './ThumbnailStrip';
import { useDiscardPicks } from './useDiscardPicks';
import { usePickExport } from './usePickExport';
import { useSendPicks } from './useSendPicks';
import { useSendSocialPicks } from './useSendSocialPicks';
import { useVideoLimit } from './useVideoLimit';
import { videoTitle } from './videoLength';

const selectMayEditPhotos = ({ user }: RootState) => isEnabledFeature(user.allFeatures, IMGLY_PHOTO_SDK, 0);
const selectAssets = (state: RootState) => state.assets.assets;

/** Everything that was picked, to look through, describe, shorten and send. */
export function UploadPreview() {
  const params = useRouteParams<'UploadPreview'>();
  const { previewMode = UPLOAD_PREVIEW_MULTI, viewMode = UP_EDITING, contentSource, remaining } = params;
  const isMulti = previewMode === UPLOAD_PREVIEW_MULTI;
  const isEditing = viewMode === UP_EDITING;

  // The whole store is needed, not just `dispatch`: `dropPicks` reads the state before and after
  // its action to find the files that may go.
  const store = useStore<RootState, Action>();
  const { dispatch } = store;
  const toast = useToast();
  const navigation = useAppNavigation();
  const closePreview = useCloseScreen();
  const assets = useSelector(selectAssets);
  const isConnected = useSelector(selectIsConnected);
  const mayEditPhotos = useSelector(selectMayEditPhotos);
  const videoLimit = useVideoLimit();
  const pager = useRef<GalleryPagerHandle>(null);
  // The page as last reported. It can lie past the end once items are removed, so use `position`
  // to read an item.
  const [page, setPage] = useState(0);
  // What was taken in an earlier run may have one.
  const [captions, setCaptions] = useState<Record<string, string>>(() =>
    Object.fromEntries(assets.map(({ key = '', caption = '' }) => [key, caption])),
  );
  // At most one tool is open. Holding the key instead of the item means that the tool gets the
  // item as it now is in the store, and is no longer drawn once the item is gone.
  const [tool, setTool] = useState<{ name: 'trim' | 'edit'; assetKey?: string }>();
  const closeTool = useCallback(() => setTool(undefined), []);

  // Keeps the page within the list: page 4 with four items left gives 3. An empty list gives 0,
  // and `current` is then undefined.
  const position = Math.max(0, Math.min(page, assets.length - 1));
  const current = assets[position];
  // A tool keeps the item that it was opened for, whatever turns the pages beneath it.
  const toolAsset = tool && assets.find(({ key }) => key === tool.assetKey);
  // Captions go by key, not by position, so they stay with their items when others are removed.
  const captionOf = (key = '') => captions[key] ?? '';
  const isVideo = isVideoType(current?.type);
  const pause = () => pager.current?.pauseCurrentVideo(true);

  useEffect(() => {
    // The one before may have been left upright.
    orientation.allowAll();
    dispatch({ type: types.GET_ALBUMS });
    dispatch({ type: types.GET_USER_USAGE, payload: { checkUserStorage: true } });
    dispatch({ type: types.HIDE_LOADING });
  }, [dispatch]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: new items or captions mean that a tool has done its work
  useEffect(() => endSharedWindow(TOOLS_WINDOW.id), [assets]);

  // Brings the item with this URL into view; a URL that is no longer among the items is ignored.
  const picks = usePickExport(uri => {
    const index = assets.findIndex(asset => asset.uri === uri);
    if (index >= 0) pager.current?.scrollToIndex(index);
  });
  const sendPicks = useSendPicks({ params, isMulti, startExport: picks.start, closePreview });
  // Both hooks run on every render, since hooks must not be called conditionally; `send` picks the
  // one to use.
  const social = useSendSocialPicks(params, closePreview);

  function send() {
    pause();
    // The caption held here comes after the spread and so replaces the one in the stored item.
    const items = assets.map(asset => ({ ...asset, caption: captionOf(asset.key) }));
    if (contentSource) social.send(items);
    else sendPicks(items);
  }

  /** Runs a tool that is of no use offline. */
  const online = (tool: () => void) => () => {
    // Comes before the check, so a playing video stops even if only the offline toast follows.
    pause();
    if (isConnected) return tool();
    toast.offline();
  };

  const pickMore = online(() => {
    const options = addMoreOptions(assets, remaining);
    dispatch({ type: types.GET_ASSETS, payload: { options, origin: 'preview' } });
  });

  function addMore() {
    // Logged outside `online`, so a press made without a connection counts too.
    analytics.logEvent('add_more_item');
    pickMore();
  }

  const editCaption = online(() => {
    if (!current) return;
    // Taken when the screen opens, so the callback writes to this item even if another page is
    // current by then.
    const { key = '' } = current;
    const caption = captionOf(key);
    navigation.navigate('AddOrUpdateCaption', {
      content: { ...current, caption },
      category: 'zyr',
      contentGroup: 'playlist',
      originator: 'UploadPreview',
      // The caption screen calls this instead of saving, because `originator` is set. The text
      // goes to the store and into the local captions, as the overlay and `send` read the local
      // ones.
      callback(text) {
        analytics.logEvent(ADD_COMMENT_ANALYTICS);
        dispatch({ type: types.ASSIGNED_CAPTION, payload: { key, caption: text } });
        setCaptions(held => ({ ...held, [key]: text }));
      },
    });
  });

  // Not wrapped in `online`: trimming can start without a connection.
  function trim() {
    pause();
    setTool({ name: 'trim', assetKey: current?.key });
  }

  const editVideo = useEditVideo(pause, videoLimit);
  // Items of an outside source cannot be edited. A video needs the editor that the hook may
  // return, a photo the account's feature.
  const mayEdit = !contentSource && (isVideo ? !!editVideo : mayEditPhotos);
  // A video goes to the function from `useEditVideo` and leaves `tool` unset; only a photo opens
  // an editor within this screen.
  function edit() {
    if (!current) return;
    if (isVideo) void editVideo?.(current);
    else setTool({ name: 'edit', assetKey: current.key });
  }

  function remove() {
    analytics.logEvent('header_null_tapped');
    pause();
    // The same rule that hides the button: the last item cannot be removed here.
    if (!current || assets.length < 2) return;
    picks.forget(current.uri);
    // Deletes only those files that nothing in the state uses any more after the removal.
    dropPicks(store, { type: types.REMOVE_ASSETS, payload: { asset: current } });
  }

  const askToDiscard = useDiscardPicks(isEditing, closePreview);
  // Serves the header's button and the hardware key. An open tool is closed first, so going back
  // from the trimmer leads to the preview and not out of it.
  const goBack = () => {
    pause();
    // Otherwise the next screen could open over the question.
    picks.cancel();
    if (tool) closeTool();
    else if (isEditing) askToDiscard();
    else closePreview();
  };
  // The editor has a question of its own.
  useHardwareBack(tool?.name === 'edit' && toolAsset ? undefined : goBack);

  // Covers the pager and the controls but not the header, so the way back stays open. The loader
  // shows for both kinds of sending, though its progress is that of the export.
  const isBusy = picks.isPreparing || social.isSending;
  return (
    <View style={styles.page}>
      <GalleryPager
        ref={pager}
        photos={assets}
        initialIndex={0}
        isCovered={isBusy || !!toolAsset}
        onPageChange={setPage}
      />
      {isEditing && (
        <PreviewControls
          caption={isMulti ? captionOf(current?.key) : ''}
          onCaption={isMulti ? editCaption : undefined}
          onTrim={isVideo && !contentSource && mediaPicker.canCutVideos ? trim : undefined}
          onEdit={mayEdit ? edit : undefined}
          onDelete={isMulti && assets.length > 1 ? remove : undefined}
          onSend={send}
          isCovered={isBusy || !!toolAsset}
        >
          {isMulti && assets.length > 0 && (
            <ThumbnailStrip
              assets={assets}
              position={position}
              unsupported={picks.unsupported}
              maxVideoLength={videoLimit}
              fromSocial={!!contentSource}
              onPressThumbnail={index => {
                pause();
                // A press on the thumbnail of the current page only pauses its video.
                if (index !== position) pager.current?.scrollToIndex(index);
              }}
              onAddMore={contentSource ? undefined : addMore}
            />
          )}
        </PreviewControls>
      )}
      {isBusy && <Loader tl="common.preparing" progress={picks.progress} withBackgroundOverlay={false} />}
      <PreviewHeader
        title={isVideo && current ? videoTitle(current, videoLimit) : ''}
        isCovered={!!toolAsset}
        onBack={goBack}
      />
      {tool?.name === 'trim' && toolAsset && (
        <VideoTrimmer asset={toolAsset} limit={videoLimit} onClose={closeTool} />
      )}
      {tool?.name === 'edit' && toolAsset && <PhotoEditor asset={toolAsset} onClose={closeTool} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: color.black },
});
