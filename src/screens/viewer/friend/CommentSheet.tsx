/*
 * Opens a swipeable sheet with the comments on an item and a field for a new one. The comments and
 * their loading state come from the store, while the hook for the thread holds the draft and does
 * the sending and reloading. A parent opens the sheet through the ref, or it opens by itself when
 * told to. Both ways lead through the same function, so both are followed by a delayed reload.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { useOpenWork } from '@/components/dialogs/openWork';
import { useTranslate } from '@/i18n/useTranslate';
import { Loading } from '@/kit/display/Loading';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { SwipeableModal } from '@/kit/modals/SwipeableModal';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { KitText } from '@/kit/text/KitText';
import { color, transparentize } from '@/kit/theme/colorPalette';
import { screenHeight } from '@/platform/screenSize';
import { useOnceOpen } from '@/screens/viewer/useOnceOpen';
import type { RootState } from '@/state/rootState';
import { CommentInput } from './CommentInput';
import { CommentItem } from './CommentItem';
import { type Exchange, useCommentThread } from './useCommentThread';

export interface CommentSheetHandle {
  open: () => void;
}

interface CommentSheetProps extends Exchange {
  /** Of the friend. */
  fullName: string;
  /**
   * Read when the sheet's component first opens its screen, not as a switch that shows and hides
   * it.
   */
  opensAtOnce: boolean;
  ref: Ref<CommentSheetHandle>;
}

const RELOAD_AFTER_OPENING_MS = 500;
/**
 * Used for both the title's height and the area to grab, so a swipe on the title moves the sheet
 * and one on the list scrolls.
 */
const TITLE_HEIGHT = 60;

/** What the user and a friend have said about an item, the newest just above the field. */
export function CommentSheet({ fullName, opensAtOnce, ref, ...exchange }: CommentSheetProps) {
  const t = useTranslate();
  const sheet = useRef<ModalHandle>(null);
  const { width, height } = useSafeAreaFrame();
  const { bottom, left, right } = useSafeAreaInsets();
  // This part of the store isn't keyed by item here: the sheet shows whichever thread it holds.
  // The inverted list draws the first entry at the bottom, so the comments have to be ordered
  // newest first.
  const { comments, meta } = useSelector((state: RootState) => state.friendActivities.mediaViewer);
  // What remains of the props after the sheet's own ones is the exchange, which names the friend
  // and the item's thread.
  const { text, setText, send, reload, reloadAfter } = useCommentThread(exchange);

  // The sheet is told to open first and the comments are asked for half a second later, so the
  // request doesn't coincide with the start of the opening.
  function open() {
    sheet.current?.open();
    reloadAfter(RELOAD_AFTER_OPENING_MS);
  }
  // Without a dependency list the handle is renewed after each render and so calls the latest
  // open.
  useImperativeHandle(ref, () => ({ open }));
  useOnceOpen(() => opensAtOnce && open());
  // Any text counts as unfinished work, even a single space.
  useOpenWork(() => text !== '');

  // The list takes what is left, and so makes room for a growing field and for the keyboard.
  const room =
    width > height
      ? { sheet: height * 0.75, input: height * 0.25, below: 0 }
      : { sheet: screenHeight * 0.65, input: screenHeight * 0.1, below: screenHeight * 0.03 };
  // In portrait with a screen height of 800 the sheet takes 520, the input row at least 80, and 24
  // stay free below; a bottom inset of 34 replaces the 24 rather than adding to it. In landscape a
  // height of 400 splits into 300 and 100.
  const insets = { paddingBottom: Math.max(bottom, room.below), paddingLeft: left, paddingRight: right };
  return (
    <SwipeableModal label={t('contents.comment')} ref={sheet} grabHeight={TITLE_HEIGHT}>
      <View style={[styles.sheet, { height: room.sheet }, insets]}>
        <View style={styles.title}>
          <KitText role="heading" textStyle="title2" color="black" textAlign="center" numberOfLines={1}>
            {t('contents.comment')}
          </KitText>
        </View>
        <View style={styles.list}>
          <FlatList
            inverted
            data={comments}
            keyExtractor={({ id, timestamp }) => String(id ?? timestamp)}
            renderItem={({ item }) => (
              <CommentItem
                comment={item}
                isOutgoing={item.username !== exchange.friend}
                fullName={fullName}
              />
            )}
            refreshControl={<RefreshControl refreshing={false} onRefresh={reload} />}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.rows}
            testID="comments"
          />
          {meta.loading && (
            <View style={styles.loading}>
              <Loading indeterminate withText text={t('friends.LoadingComments')} />
            </View>
          )}
        </View>
        <CommentInput text={text} onChangeText={setText} onSend={send} minHeight={room.input} />
      </View>
    </SwipeableModal>
  );
}

/**
 * The loading layer covers the list but lets touches through, so the comments can be scrolled
 * while new ones load.
 */
const styles = StyleSheet.create({
  sheet: { flexShrink: 1, borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: color.white },
  title: { height: TITLE_HEIGHT, justifyContent: 'center', paddingHorizontal: 16 },
  list: { flex: 1 },
  rows: { paddingHorizontal: 16, paddingVertical: 6 },
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: transparentize(color.white, 40),
    pointerEvents: 'none',
  },
});
