/*
 * Pages through the picked pictures on the full screen and hands them to the onFinishPreview
 * function from the route. The picks live in the store: removing, adding and discarding dispatch
 * SET_SELECTED_ALBUM_CONTENT, and the pager and the strip redraw from the result. The page index
 * is local and links the two, since a tap on a thumbnail scrolls the pager, which then reports the
 * new page. Sending, adding, asking to discard and changing the page first pause a playing video.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { discardQuestion } from '@/components/dialogs/discardQuestion';
import { useOpenWork } from '@/components/dialogs/openWork';
import { ContentPreview } from '@/components/gallery/ContentPreview';
import { Loader } from '@/components/loader/Loader';
import { ViewPager, type ViewPagerHandle } from '@/components/paging/ViewPager';
import { useHardwareBack } from '@/components/useHardwareBack';
import { useIsOpen } from '@/components/useIsOpen';
import * as types from '@/core/actionTypes';
import type { AlbumPicture } from '@/core/records/albumRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { KitButton } from '@/kit/button/KitButton';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { useGuardedPress } from '@/kit/press/pressGuards';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { textShadow } from '@/screens/playlists/shared/thumbnailStyles';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { SelectedStrip } from './SelectedStrip';

/**
 * Used twice: as the wait of the guarded hand-over and as the delay before the offline toast.
 */
const SEND_PAUSE_MS = 1000;
/** This preview, the album's grid and the list of albums. */
const PICKER_PAGES = 3;

/**
 * The touch area is 44 points square, although the disc that shows is only 29 wide.
 */
function CornerButton({
  icon,
  label,
  onPress,
}: {
  icon: 'close' | 'trash';
  label: string;
  onPress: () => void;
}) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={styles.corner}
    >
      <View style={styles.disc}>
        <LumoraIcon name={icon} size={21} color="white" />
      </View>
    </TouchableOpacity>
  );
}

/** A last look at the pictures picked from cloud albums, before they are handed to whoever asked for them. */
export function SelectedContentPreview() {
  const t = useTranslate();
  const { selectLimit, target, goBackTo, onFinishPreview } = useRouteParams<'SelectedContentPreview'>();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const navigation = useAppNavigation();
  const { top, bottom } = useSafeAreaInsets();
  const { width, height } = useSafeAreaFrame();
  const pictures = useSelector((state: RootState) => state.albums.selectedContents);
  const isConnected = useSelector(selectIsConnected);
  const pager = useRef<ViewPagerHandle>(null);
  // The pause function that a ContentPreview last passed to onVideoPlay. It is undefined until
  // then, which is why pause calls it optionally.
  const pauseVideo = useRef<() => void>(undefined);
  const offlineToast = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [page, setPage] = useState(0);
  // Removing a picture can leave page beyond the end, so the index is clamped. With three pictures
  // and page 2, removing the last leaves two, and min(2, 1) gives position 1. An empty list gives
  // position 0 and no shown picture, hence the optional reads of shown.
  const position = Math.max(0, Math.min(page, pictures.length - 1));
  const shown = pictures[position];
  const [isSending, setIsSending] = useState(false);
  const isOpen = useIsOpen();
  // Without this the offline toast could still appear after the preview is gone.
  useEffect(() => () => clearTimeout(offlineToast.current), []);

  const pause = () => pauseVideo.current?.();
  // The payload names only the lists that change. The trash button sends selectedContents alone,
  // and it shows only while there is more than one picture, so emptying the selection is left to
  // discard.
  const store = (payload: { selectedContents?: AlbumPicture[]; tempSelectedContents?: AlbumPicture[] }) =>
    dispatch({ type: types.SET_SELECTED_ALBUM_CONTENT, payload });

  function onPageSelected(next: number) {
    // A report of the page that is already shown must not stop its video.
    if (next !== page) pause();
    setPage(next);
  }
  // A rejected promise takes the loader away and keeps the user here to try again. After a success
  // isSending stays true. A route without onFinishPreview counts as a success, because awaiting
  // undefined just goes on.
  async function sendPictures() {
    setIsSending(true);
    try {
      await onFinishPreview?.(pictures);
    } catch {
      // Whoever sends has said why.
      return setIsSending(false);
    }
    // Read from a ref after the wait, so it tells whether the preview is open now and not when
    // Send was pressed. Someone who has left meanwhile stays where they are.
    if (goBackTo && isOpen.current) navigation.returnTo(goBackTo);
  }
  const handOver = useGuardedPress(() => void sendPictures(), { wait: SEND_PAUSE_MS, restarts: true });
  // Offline the button is grey but can still be pressed, so that the press gets an explanation.
  // Each press replaces the pending timer: presses at 0 and 400 ms give a single toast at 1400 ms.
  function send() {
    pause();
    if (isConnected) return handOver();
    clearTimeout(offlineToast.current);
    offlineToast.current = setTimeout(toast.offline, SEND_PAUSE_MS);
  }
  function addMore() {
    pause();
    analytics.logAction('add_more_item');
    // The current picks are copied before the album list opens on top of this preview.
    store({ tempSelectedContents: pictures });
    navigation.push('SelectCloudAlbum', { selectLimit, target });
  }
  // The question is a route above the preview, so it has to close first; otherwise it would take
  // up one of the three pages that pop counts. Both lists are emptied, since addMore may have left
  // a copy in the temporary one.
  function discard(closeSheet: () => void) {
    closeSheet();
    navigation.pop(PICKER_PAGES);
    store({ selectedContents: [], tempSelectedContents: [] });
  }
  function askToDiscard() {
    pause();
    navigation.navigate('BottomSheet', discardQuestion(discard));
  }
  // The back key asks the same question as the close button, so neither drops the picks unasked.
  useHardwareBack(askToDiscard);
  useOpenWork(() => pictures.length > 0);

  return (
    <View style={styles.page}>
      <ViewPager
        ref={pager}
        tabIndex={0}
        data={pictures}
        pageSize={{ width, height }}
        keyExtractor={({ id }) => String(id)}
        onPageSelected={onPageSelected}
        renderPage={item => (
          <ContentPreview
            item={item}
            onVideoPlay={pauseThis => {
              // Kept in a ref because a video that starts playing needs no new render here.
              pauseVideo.current = pauseThis;
            }}
          />
        )}
      />
      <View style={[styles.top, { top }]}>
        <CornerButton icon="close" label={t('common.close')} onPress={askToDiscard} />
        {pictures.length > 1 && (
          <CornerButton
            icon="trash"
            label={t('common.remove')}
            onPress={() => store({ selectedContents: pictures.filter(({ id }) => id !== shown?.id) })}
          />
        )}
      </View>
      <LinearGradient colors={['transparent', SHADE]} style={styles.bottom}>
        <View style={styles.line}>
          <KitText textStyle="callout" color="white" numberOfLines={4} style={styles.caption}>
            {shown?.caption ?? ''}
          </KitText>
          <KitButton
            type="circle"
            size="small"
            color={isConnected ? 'blue' : 'grey'}
            testID="PhotoSend"
            accessibilityLabel={t('common.send')}
            onPress={send}
          >
            <KitButton.Icon name="photo-send" />
          </KitButton>
        </View>
        <View style={[styles.band, { paddingBottom: bottom }]}>
          <SelectedStrip
            pictures={pictures}
            position={position}
            onPressThumbnail={index => pager.current?.scrollToIndex(index)}
            onAddMore={addMore}
          />
        </View>
      </LinearGradient>
      {isSending && <Loader withBackgroundOverlay={false} />}
    </View>
  );
}

/**
 * This and the next constant must stand above styles, which reads them while the module loads. The
 * component can use the shade from further up because it runs later.
 */
const SHADE = 'rgba(0, 0, 0, 0.5)';
/**
 * With box-none the bars themselves let touches through to the pager beneath, while the buttons
 * inside them still take theirs.
 */
const across = { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' } as const;

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: color.black },
  top: {
    ...across,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: 8,
    paddingHorizontal: 12,
  },
  corner: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: 29,
    height: 29,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: SHADE,
  },
  bottom: { ...across, bottom: 0 },
  line: { flexDirection: 'row', alignItems: 'flex-end', gap: 16, padding: 16, pointerEvents: 'box-none' },
  caption: { ...textShadow, flex: 1, pointerEvents: 'none' },
  band: { backgroundColor: SHADE },
});
