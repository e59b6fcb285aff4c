/*
 * Lists the playlists of the current frame in a sheet; a press on a row dispatches the choice and
 * closes the sheet. Ids come from the store and go to the rows, which look up their own records,
 * while `choose` is handed down as the one way to answer. The title and the greetings button float
 * over the list, so the list's header pads its top to make room for them. With exactly one
 * playlist there is nothing to choose: the radio buttons and the play-all row go, and the banner
 * moves from the head of the list to its foot.
 */
import { BlurView } from 'expo-blur';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { Sheet } from '@/components/dialogs/Sheet';
import { usePull } from '@/components/loader/usePull';
import { useLargeText } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import { GET_SHARED_FRAME_PLAYLISTS, SET_CURRENT_FRAME_PLAYLIST } from '@/core/actionTypes';
import { useTranslate } from '@/i18n/useTranslate';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { analytics } from '@/platform/analytics';
import { isIOS } from '@/platform/os';
import { useFrameAtOpening } from '@/screens/frames/shared/useFrameAtOpening';
import { AssignFramePlaylistActionSheetTooltip } from '@/screens/playlists/AssignFramePlaylistActionSheetTooltip';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useAppDispatch } from '@/state/hooks';
import {
  selectCurrentFrame,
  selectCurrentFramePlaylistIds,
  selectIsSharedFrameEnabled,
  selectUserCurrentFrameRole,
  useCreateSelectGreetingsByFrameId,
} from '@/state/selectors';
import { ExploreEmailShieldBanner } from './ExploreEmailShieldBanner';
import { PickerListItem } from './PickerListItem';
import { PickerListItemPlayAll } from './PickerListItemPlayAll';
import { pickerItemHeight } from './pickerStyles';

/**
 * Keyed by the role the selector yields, so a further role needs an entry here before it can be
 * logged.
 */
const openedBy = {
  owner: 'sf_owner_frm_pg_playall_btn',
  admin: 'sf_admin_frm_pg_playall_btn',
  member: 'sf_mmbr_frm_pg_playall_btn',
};

/**
 * Logs the opening under the user's role. Role and flag may reach the store after the sheet is up,
 * so the effect waits for both and runs again when either changes; a role that changes while the
 * sheet is open is therefore logged too.
 */
function useLogOpened() {
  const role = useSelector(selectUserCurrentFrameRole);
  const isSharedFrameEnabled = useSelector(selectIsSharedFrameEnabled);
  useEffect(() => {
    if (role && isSharedFrameEnabled) analytics.logAction(openedBy[role]);
  }, [role, isSharedFrameEnabled]);
}

/**
 * One shared array keeps the fallback's identity the same from render to render. It must not be
 * modified.
 */
const noPlaylists: number[] = [];

/** Chooses what the current frame plays: one of its playlists or all of them in turn. */
export function FramePlayingPlaylistPicker() {
  const t = useTranslate();
  useLogOpened();
  useFrameAtOpening();
  const navigation = useAppNavigation();
  const close = useCloseScreen();
  const dispatch = useAppDispatch();
  const largeText = useLargeText();
  const { bottom } = useSafeAreaInsets();
  const frame = useSelector(selectCurrentFrame);
  // A frame has two identifiers: this numeric key goes to the rows and both actions, while
  // `frameId` below serves the greetings. Without a frame the key is 0.
  const framePk = Number(frame?.id ?? 0);
  const frameId = frame?.frameId ? String(frame.frameId) : '';
  const playlistIds = useSelector(selectCurrentFramePlaylistIds) ?? noPlaylists;
  const greetings = useSelector(useCreateSelectGreetingsByFrameId(frameId))?.length ?? 0;
  // An empty list does not count as one, so with no playlists the play-all row is still shown.
  const isOnlyOne = playlistIds.length === 1;

  // Receives a playlist's id from a row, or `ALL_PLAYLISTS` from the play-all row; both travel in
  // the same `playlistId` field.
  function choose(playlistId: number) {
    // Spreading a falsy `frameId` adds nothing, so the key is absent rather than blank: key 12 and
    // playlist 7 without a `frameId` give { framePk: 12, playlistId: 7 }.
    dispatch({
      type: SET_CURRENT_FRAME_PLAYLIST,
      payload: { framePk, ...(frameId && { frameId }), playlistId },
    });
    close();
  }
  const pull = usePull(() =>
    dispatchPromise({ type: GET_SHARED_FRAME_PLAYLISTS, payload: { framePk } }, dispatch),
  );

  // The paddings in the list's header must follow the height of the floating one. The title takes
  // 72 and the greetings button 8 + 45 + 16 = 69, together 141, which the 149 clears by 8.
  return (
    <Sheet hasHeader label={t('frames.frameContents')}>
      <FlatList
        data={playlistIds}
        keyExtractor={String}
        renderItem={({ item }) => (
          <PickerListItem playlistId={item} frameId={framePk} select={!isOnlyOne} onPressItem={choose} />
        )}
        initialNumToRender={5}
        refreshControl={<RefreshControl {...pull} progressViewOffset={150} />}
        ListHeaderComponent={
          <View style={{ paddingTop: greetings > 0 ? 149 : TITLE_ROOM }}>
            {!isOnlyOne && (
              <>
                <ExploreEmailShieldBanner />
                <PickerListItemPlayAll onPressItem={choose} />
              </>
            )}
          </View>
        }
        ListFooterComponent={
          <View style={{ marginBottom: bottom + 50 }}>{isOnlyOne && <ExploreEmailShieldBanner />}</View>
        }
        style={{ minHeight: pickerItemHeight * 3 }}
      />
      <View style={styles.header}>
        {isIOS ? (
          <BlurView tint="light" intensity={70} style={styles.ground} />
        ) : (
          <LinearGradient colors={veil} locations={[0, 5 / 6, 1]} style={styles.ground} />
        )}
        <View style={styles.title}>
          <LegacyTText
            tl="frames.frameContents"
            textStyle={largeText ? 'bigHeadline' : 'headline'}
            color="black"
            textAlign="center"
          />
        </View>
        {greetings > 0 && (
          <GuardedButton
            checkConnection
            throttleTime={800}
            onPress={() => navigation.navigate('GiftViewMessages', { frameId })}
            style={styles.greetings}
          >
            <LegacyTText
              tl="gifting.greetingPlayMessage"
              tp={{ count: greetings }}
              textStyle="title3"
              color="blue"
            />
            <AssignFramePlaylistActionSheetTooltip />
          </GuardedButton>
        )}
      </View>
    </Sheet>
  );
}

/** The blur is as strong at its lower edge as at its upper one; the veil lets the first row shine through. */
const TITLE_ROOM = isIOS ? 72 : 60;

/**
 * Opaque down to 5/6 of the header, then fading out. With the title alone that is 60 of 72, which
 * is why `TITLE_ROOM` is 60 where the veil is used: the first row starts where the fade does.
 */
const veil = ['#FFFFFFFF', '#FFFFFFFF', '#FFFFFF00'] as const;

/**
 * The header covers the top of the list, so it lets touches through: `box-none` spares its
 * children, and ground and title opt out themselves, which leaves the greetings button to take
 * presses.
 */
const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingHorizontal: 16,
    pointerEvents: 'box-none',
  },
  ground: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  title: { height: 72, justifyContent: 'center', pointerEvents: 'none' },
  greetings: {
    height: 45,
    marginTop: 8,
    marginBottom: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: color.mistBlue03,
    backgroundColor: 'white',
  },
});
