/*
 * Tells in one line, with an icon where the state has one, how the sync of a playlist with Google
 * Photos stands. The store's sync record, the user's Google id and the content count give a state,
 * and a table turns that state into icon and text. The drawn line and the spoken text share one
 * hook, so they cannot differ in wording.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import { timeFromNow } from '@/i18n/timeFromNow';
import { useTranslate } from '@/i18n/useTranslate';
import { AnimatedIcon } from '@/kit/display/AnimatedIcon';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import type { ColorValueOrName } from '@/kit/theme/colorPalette';
import type { RootState } from '@/state/rootState';
import {
  selectDynamicPlaylistStatus,
  selectLanguageCode,
  selectUserGoogleId,
  useCreateSelectPlaylistContentCountById,
} from '@/state/selectors';
import { type GoogleSyncState, getGooglePlaylistState, lastSyncOf } from './googleSyncState';

interface Line {
  icon?: GlyphName;
  size?: number;
  /**
   * Draws the icon with AnimatedIcon, mirrored, instead of as a still icon.
   */
  turns?: boolean;
  tl: TextKey;
}

/**
 * The empty state is left out of the keys because it has no line. The Record type demands an entry
 * for each other state, so a new state fails to compile until it gets a text here.
 */
const lines: Record<Exclude<GoogleSyncState, ''>, Line> = {
  SYNC_ALBUM_NOT_FOUND: { icon: 'invalid', size: 20, tl: 'albums.albumNotFound' },
  SYNC_ACCOUNT_DISCONNECTED: { icon: 'account-disconnected', size: 20, tl: 'users.accountDisconnected' },
  SYNC_ACCOUNT_LIMIT: { icon: 'sync-problem', size: 16, tl: 'common.unsynchronized' },
  SYNC_SUCCESS: { icon: 'clock', size: 20, tl: 'common.lastUpdated' },
  SYNC_IN_PROGRESS: { icon: 'refresh', size: 24, turns: true, tl: 'common.syncing' },
  SYNC_INIT: { tl: 'common.takeWhile' },
};

interface GooglePlaylistSyncStatusProps {
  /** Of the playlist. */
  id: number;
  color: ColorValueOrName;
}

/**
 * Gives undefined when there is nothing to tell. All hooks run before that early return, so their
 * order is the same whatever the state is.
 */
function useSyncLine(id: number) {
  const t = useTranslate();
  const record = useSelector((state: RootState) => selectDynamicPlaylistStatus(state)[id]);
  const googleId = useSelector(selectUserGoogleId);
  const languageCode = useSelector(selectLanguageCode);
  const count = useSelector(useCreateSelectPlaylistContentCountById({ playlistId: id }));
  const state = getGooglePlaylistState(record, googleId, count);
  if (!state) return undefined;
  const { tl, ...line } = lines[state];
  // The time is passed for each state, so a translation can mention it without a special case
  // here.
  return { ...line, text: t(tl, { lastSynced: timeFromNow(lastSyncOf(record), languageCode) }) };
}

/**
 * For cards that speak the status; undefined while there is no state.
 */
export const useGoogleSyncText = (id: number) => useSyncLine(id)?.text;

/** How far a playlist is in step with its source in Google Photos. */
export function GooglePlaylistSyncStatus({ id, color }: GooglePlaylistSyncStatusProps) {
  const line = useSyncLine(id);
  // The empty row keeps an element in place of the line, so the parent's layout has the same child
  // with and without a status.
  if (!line) return <View style={styles.row} />;
  // The default of 20 matters only for an entry with an icon but no size; SYNC_INIT has neither
  // and shows text alone.
  const { icon, size = 20, turns, text } = line;
  return (
    <View style={styles.row}>
      {icon && turns && (
        <View style={styles.mirrored}>
          <AnimatedIcon name={icon} size={size} color={color} />
        </View>
      )}
      {icon && !turns && (
        <LumoraIcon name={icon} testID={icon} size={size} color={color} style={styles.icon} />
      )}
      <NText text={text} color={color} numberOfLines={1} style={styles.text} />
    </View>
  );
}

/**
 * Scaling by -1 flips the icon left to right, and any motion inside the wrapper is flipped with
 * it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  icon: { marginRight: 4 },
  mirrored: { transform: [{ scaleX: -1 }] },
  text: { flexShrink: 1 },
});
