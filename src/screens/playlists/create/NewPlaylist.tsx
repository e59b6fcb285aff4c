import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useOpenWork } from '@/components/dialogs/openWork';
import { StepColumn } from '@/components/pages/StepColumn';
import { useLargeText } from '@/components/shownState';
import { NText } from '@/components/text/NText';
import { useTranslate } from '@/i18n/useTranslate';
import { KitTextInput } from '@/kit/forms/KitTextInput';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { useAppNavigation } from '@/navigation/navigation';
import { AlbumKindsDialogue } from './AlbumKindsDialogue';
import { GooglePhotoContentSource } from './GooglePhotoContentSource';
import { PhoneSources } from './PhoneSources';
import { SocialSources } from './SocialSources';
import { useReturnToStart } from './useReturnToStart';

/** A new album from one screen: its name, if there is one yet, and where its photos come from. */
export function NewPlaylist() {
  const t = useTranslate();
  const largeText = useLargeText();
  const { push } = useAppNavigation();
  const onFinishCreatePlaylist = useReturnToStart();
  const [playlistName, setPlaylistName] = useState('');
  const explanation = useRef<ModalHandle>(null);
  useOpenWork(() => playlistName !== '');
  return (
    <>
      <StepColumn>
        <KitTextInput
          testID="PlaylistName"
          placeholder={t('playlists.playlistName')}
          autoCorrect={false}
          maxLength={100}
          mobileLegibilityDisabled={!largeText}
          value={playlistName}
          onChangeText={setPlaylistName}
        />
        <View style={styles.heading}>
          <NText tl="playlists.createAStandardPlaylist" typeScale="heading4" style={styles.title} />
          <GuardedButton
            accessibilityLabel={t('playlists.standardVsDynamic')}
            hitSlop={14}
            testID="albumKinds"
            onPress={() => explanation.current?.open()}
          >
            <LumoraIcon name="information-circle" size={19} color="teal700" />
          </GuardedButton>
        </View>
        <PhoneSources
          onReady={assets =>
            push('CreatePlaylist', { uploadAssets: true, assets, playlistName, onFinishCreatePlaylist })
          }
        />
        <GooglePhotoContentSource />
        <SocialSources />
      </StepColumn>
      <AlbumKindsDialogue ref={explanation} />
    </>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 8 },
  title: { flex: 1 },
});
