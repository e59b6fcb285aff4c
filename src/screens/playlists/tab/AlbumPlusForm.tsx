import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import { frontNavigation } from '@/navigation/navigation';
import type { RouteName } from '@/navigation/routeParams';
import { hasScreen } from '@/navigation/routesWithoutScreen';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { isIOS } from '@/platform/os';
import { offeredSources } from '@/platform/photoSources';
import { selectIsZyrEventEnabled } from '@/state/selectors';
import { SourceRow, type SourceRowProps } from '../shared/SourceRow';
import { useNewPhotos } from './useNewPhotos';

interface EntryProps extends SourceRowProps {
  /** Without its page there is nothing to offer. */
  route?: RouteName;
}

const Entry = ({ route, ...row }: EntryProps) => hasScreen(route) && <SourceRow {...row} />;

const Title = ({ tl }: { tl: TextKey }) => (
  <NText tl={tl} typeScale="heading5" color="grey500" accessibilityRole="header" style={styles.title} />
);

interface AlbumPlusFormProps {
  /** Whether photos can be sent from here, too. */
  hasUpload: boolean;
  onClose?: () => void;
}

/** What the plus of the Photos tab offers. */
export function AlbumPlusForm({ hasUpload, onClose }: AlbumPlusFormProps) {
  const close = useCloseScreen();
  const { openGallery, openCamera } = useNewPhotos();
  const hasEvents = useSelector(selectIsZyrEventEnabled);
  // biome-ignore lint/correctness/useExhaustiveDependencies: however the sheet is closed, once
  useEffect(() => onClose, []);
  const after = (open: () => void) => () => {
    close();
    open();
  };
  const { returnTo } = frontNavigation;
  return (
    <View style={styles.form}>
      {hasUpload && (
        <>
          <Title tl="contents.uploadFrom" />
          <Entry
            tl={isIOS ? 'contents.cameraRoll' : 'contents.photoGallery'}
            icon="photo"
            testID="Photos"
            onPress={after(openGallery)}
          />
          <Entry tl="common.takeAPhoto" icon="camera" testID="TakeAPhoto" onPress={after(openCamera)} />
        </>
      )}
      <Title tl="contents.addAlbum" />
      <Entry
        tl="contents.standardAlbum"
        icon="album"
        testID="LumoraAlbums"
        onPress={after(() => returnTo('NewAlbumName', {}))}
      />
      {offeredSources.google && (
        <Entry
          tl="contents.googleConnectedAlbum"
          icon="sync"
          testID="ConnectedAlbum"
          onPress={after(() => returnTo('NewConnectedAlbum'))}
        />
      )}
      <Entry
        tl="contents.sharedAlbum"
        icon="share"
        testID="SharedAlbum"
        onPress={after(() => returnTo('NewAlbumName', { isSharedAlbum: true }))}
      />
      {hasEvents && (
        <Entry
          tl="events.eventAlbum"
          icon="datetime-schedule"
          testID="EventAlbum"
          route="EventSetupAbout"
          onPress={after(() => returnTo('EventSetupAbout'))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // The rows reach the edges of the sheet.
  form: { marginHorizontal: -24, marginTop: -12, paddingBottom: 10 },
  title: { paddingHorizontal: 24, paddingVertical: 8 },
});
