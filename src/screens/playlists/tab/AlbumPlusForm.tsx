/*
 * Lists the ways to add photos or an album as rows of a sheet. Uploads appear only if the caller
 * allows them, and the Google and event albums only if they are available. Album rows close the
 * sheet and then open their screen, while upload rows leave the closing to `useNewPhotos`, which
 * is given `close`. `onClose` also runs when the form is unmounted, so the plus turns back however
 * the sheet goes away.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import { frontNavigation } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { isIOS } from '@/platform/os';
import { offeredSources } from '@/platform/photoSources';
import { selectIsZyrEventEnabled } from '@/state/selectors';
import { SourceRow } from '../shared/SourceRow';
import { useNewPhotos } from './useNewPhotos';

const Title = ({ tl }: { tl: TextKey }) => (
  <NText tl={tl} typeScale="heading5" color="grey500" accessibilityRole="header" style={styles.title} />
);

interface AlbumPlusFormProps {
  /** Whether photos can be sent from here, too. */
  hasUpload: boolean;
  /** Turns the plus back. */
  onClose?: () => void;
}

/** What the plus of the Photos tab offers. */
export function AlbumPlusForm({ hasUpload, onClose }: AlbumPlusFormProps) {
  const close = useCloseScreen();
  const { openGallery, openCamera } = useNewPhotos(close);
  const hasEvents = useSelector(selectIsZyrEventEnabled);
  // biome-ignore lint/correctness/useExhaustiveDependencies: however the sheet is closed, once
  useEffect(() => onClose, []);
  // Returns a press handler, not a result. The sheet is closed first, so that it is not left
  // beneath the screen that opens next.
  const after = (open: () => void) => () => {
    close();
    open();
  };
  // Turns the plus back at once but does not close the sheet itself. `onClose` is called again on
  // unmounting, so it has to bear being called twice; setting a state to false does.
  const upload = (open: () => void) => () => {
    onClose?.();
    open();
  };
  // Taken from the module and not from a hook of this form, as the rows use it after the sheet has
  // been told to close.
  const { returnTo } = frontNavigation;
  return (
    <View style={styles.form}>
      {hasUpload && (
        <View style={styles.section}>
          <Title tl="contents.uploadFrom" />
          <SourceRow
            tl={isIOS ? 'contents.cameraRoll' : 'contents.photoGallery'}
            icon="photo"
            testID="Photos"
            onPress={upload(openGallery)}
          />
          <SourceRow tl="common.takeAPhoto" icon="camera" testID="TakeAPhoto" onPress={upload(openCamera)} />
        </View>
      )}
      <Title tl="contents.addAlbum" />
      <SourceRow
        tl="contents.standardAlbum"
        icon="album"
        testID="LumoraAlbums"
        onPress={after(() => returnTo('NewAlbumName', {}))}
      />
      {offeredSources.google && (
        <SourceRow
          tl="contents.googleConnectedAlbum"
          icon="sync"
          testID="ConnectedAlbum"
          onPress={after(() => returnTo('NewConnectedAlbum'))}
        />
      )}
      <SourceRow
        tl="contents.sharedAlbum"
        icon="share"
        testID="SharedAlbum"
        onPress={after(() => returnTo('NewAlbumName', { isSharedAlbum: true }))}
      />
      {hasEvents && (
        <SourceRow
          tl="events.eventAlbum"
          icon="datetime-schedule"
          testID="EventAlbum"
          onPress={after(() => returnTo('EventSetupAbout'))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // The rows reach the edges of the sheet.
  form: { marginHorizontal: -24, marginTop: -12, paddingBottom: 10 },
  section: { marginBottom: 10 },
  title: { paddingHorizontal: 24, paddingVertical: 8 },
});
