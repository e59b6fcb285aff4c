/*
 * Shows a modal list of friends in which the user ticks whom to invite. The parent opens it
 * through the ref and supplies the friends, the room left and the loading state, while the ticks
 * live here. A press on a row runs `toggle`, the bar hands the ticked ids to `onAdd`, and the
 * parent ends the sheet by calling the `close` it receives there. While `isLoading` is true the
 * sheet can be neither closed by a system request nor touched in its list.
 */
import { type ComponentType, memo, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AvatarPicture } from '@/core/records/personRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { BlurBackground } from '@/kit/display/BlurBackground';
import { Loading } from '@/kit/display/Loading';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitModal, type ModalHandle } from '@/kit/modals/KitModal';
import { color } from '@/kit/theme/colorPalette';
import { Toast } from '@/kit/toaster/Toast';
import { useLastingCallback } from '@/kit/useLastingCallback';
import { screenHeight } from '@/platform/screenSize';
import { BaseItem } from './BaseItem';
import { FriendsSheetBar, type FriendsSheetBarProps } from './FriendsSheetBar';
import { SectionTitle } from './SectionTitle';

/**
 * Spread as a whole into `BaseItem`, so the field names have to match its props.
 */
export interface OfferedFriend {
  id: string;
  name: string | undefined;
  subText: string;
  avatar: AvatarPicture | null | undefined;
}

export interface FriendsSheetHandle {
  open: () => void;
}

interface FriendsSheetProps extends Pick<FlatListProps<OfferedFriend>, 'refreshControl'> {
  ref: Ref<FriendsSheetHandle>;
  friends: OfferedFriend[];
  /** How many more people may be invited. */
  room: number;
  /**
   * True while the invitations are under way: it covers the sheet, turns off adding and ignores
   * requests to close.
   */
  isLoading: boolean;
  /** The sheet stays until `close` runs. */
  onAdd: (ids: string[], close: () => void) => void;
  /** A friend was pressed for whom there is no room. */
  onFull: () => void;
  /**
   * Runs after a friend is ticked, not after one is unticked or refused for lack of room.
   */
  onSelect?: () => void;
  onCancel?: () => void;
  /**
   * Takes the place of the default bar and gets the same props.
   */
  Bar?: ComponentType<FriendsSheetBarProps>;
}

interface FriendRowProps {
  friend: OfferedFriend;
  isChecked: boolean;
  onPress: (id: string) => void;
}

/**
 * `memo` skips rows whose friend, tick and handler are unchanged, so one press redraws one row.
 * This needs an `onPress` that keeps its identity between renders; an inline function would redraw
 * them all.
 */
const FriendRow = memo(({ friend, isChecked, onPress }: FriendRowProps) => (
  <BaseItem
    {...friend}
    nameNumberOfLines={1}
    subTextNumberOfLines={1}
    isChecked={isChecked}
    onPress={onPress}
    actionComponent={
      <LumoraIcon
        name={isChecked ? 'checkbox-circle-on' : 'checkbox-circle-off'}
        size={24}
        color={isChecked ? 'blue' : 'grayLighter'}
      />
    }
  />
));

/** Lets the user tick the friends to invite. The ticks go when its user closes it, not when a link does. */
export function FriendsSheet(props: FriendsSheetProps) {
  const t = useTranslate();
  const { ref, friends, room, isLoading, Bar = FriendsSheetBar } = props;
  const { top, bottom } = useSafeAreaInsets();
  const modal = useRef<ModalHandle>(null);
  // Offers only `open`; closing from outside goes through the function given to `onAdd`, which
  // clears the ticks as well.
  useImperativeHandle(ref, () => ({ open: () => modal.current?.open() }), []);

  const [ticked, setTicked] = useState<string[]>([]);
  // Drops ticks of friends who have left the list, for instance after a refresh. With ticks 1 and
  // 2 and only friend 1 left, the selection is shorter (1 < 2) and state is set during render;
  // React renders again, the lengths are equal and it stops. Without the length test this would
  // loop.
  const selection = ticked.filter(id => friends.some(friend => friend.id === id));
  if (selection.length < ticked.length) setTicked(selection);

  // Clears the ticks along with closing, so the next opening starts with none.
  function close() {
    modal.current?.close();
    setTicked([]);
  }

  // Unticking is tested before the room, so it still works when the sheet is full. With room for 2
  // and two ticked, a third press calls `onFull` and changes nothing. Ticks already made stay if
  // `room` shrinks later.
  const toggle = useLastingCallback((id: string) => {
    if (selection.includes(id)) return setTicked(selection.filter(other => other !== id));
    if (selection.length >= room) return props.onFull();
    setTicked([...selection, id]);
    props.onSelect?.();
  });

  // `FlatList` redraws only when its props change, and `friends` stays the same on a tick;
  // `extraData` is what makes the new ticks appear.
  return (
    <KitModal
      ref={modal}
      accessibilityLabel={t('friends.selectFriends')}
      isBusy={isLoading}
      onRequestClose={() => isLoading || close()}
    >
      <View style={[styles.sheet, { marginTop: top + 44 }]}>
        <Bar
          selectedCount={selection.length}
          canAdd={selection.length > 0 && !isLoading}
          onAdd={() => props.onAdd(selection, close)}
          onCancel={() => {
            // The sheet closes itself here, so the parent's `onCancel` is only for what should
            // follow.
            close();
            props.onCancel?.();
          }}
        />
        <SectionTitle tl="friends.selectFriends" />
        <FlatList
          data={friends}
          extraData={ticked}
          windowSize={7}
          // The field beneath the sheet may still have the keyboard.
          keyboardShouldPersistTaps="handled"
          renderItem={({ item }) => (
            <FriendRow friend={item} isChecked={selection.includes(item.id)} onPress={toggle} />
          )}
          refreshControl={props.refreshControl}
          style={[styles.list, isLoading && styles.untouchable]}
          contentContainerStyle={{ minHeight: screenHeight / 2, paddingBottom: bottom }}
        />
      </View>
      {isLoading && (
        // No window of its own: of two that close together, an iPhone leaves the lower one over everything.
        <BlurBackground style={styles.busy}>
          <Toast theme="light">
            <Loading withText indeterminate text={t('common.processing')} />
          </Toast>
        </BlurBackground>
      )}
    </KitModal>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
    backgroundColor: color.white,
  },
  list: { flex: 1 },
  busy: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  untouchable: { pointerEvents: 'none' },
});
