/*
 * Builds the heading of a Google playlist's sheet from its name, its connection record and its
 * sync state. The account line depends on the record alone, whereas the line after it depends on
 * the sync state: a disconnected account or a missing album puts a red warning in the place of the
 * last sync time.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { NText } from '@/components/text/NText';
import type { GooglePlaylistStatus } from '@/core/records/playlistRecords';
import { timeFromNow } from '@/i18n/timeFromNow';
import { useTranslate } from '@/i18n/useTranslate';
import { selectLanguageCode } from '@/state/selectors';
import { type GoogleSyncState, lastSyncOf } from '../cards/googleSyncState';

interface GoogleSheetTitleProps {
  name: string;
  /**
   * May be undefined; then the account line is left out and the rest is still drawn.
   */
  status: GooglePlaylistStatus | undefined;
  syncState: GoogleSyncState | undefined;
}

/** Says which account a playlist follows, and what is wrong with it. */
export function GoogleSheetTitle({ name, status, syncState }: GoogleSheetTitleProps) {
  const t = useTranslate();
  const languageCode = useSelector(selectLanguageCode);
  // Both flags compare the same value, so at most one of them is true and the two warnings cannot
  // appear together. Any other state, undefined included, falls through to the time of the last
  // sync, if there is one.
  const isDisconnected = syncState === 'SYNC_ACCOUNT_DISCONNECTED';
  const isMissing = syncState === 'SYNC_ALBUM_NOT_FOUND';
  const lastSynced = lastSyncOf(status);
  // The double negations matter: an empty string left over from `&&` would be rendered as text
  // directly inside a `View`, which React Native does not allow.
  return (
    <View style={styles.column}>
      <NText
        typeScale="heading3"
        tl="common.googlePhotosTitle"
        tp={{ playlistName: name }}
        align="center"
        numberOfLines={2}
      />
      {!!status?.googleId && (
        <NText align="center" text={`${t('common.connectedWith')} `}>
          <NText color="teal700" text={status.googleId} />
        </NText>
      )}
      {isDisconnected && (
        <NText
          align="center"
          color="red"
          text={`${t('users.accountDisconnected')} ${t('common.tryReconnect')}`}
        />
      )}
      {isMissing && <NText color="red" align="center" tl="playlists.deleteAndRecreateWithGoogle" />}
      {!isDisconnected && !isMissing && !!lastSynced && (
        <NText
          align="center"
          tl="common.lastUpdated"
          tp={{ lastSynced: timeFromNow(lastSynced, languageCode) }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 4, paddingHorizontal: 24, paddingVertical: 18 },
});
