import { useState } from 'react';
import { useStore } from 'react-redux';
import { useOpenWork } from '@/components/dialogs/openWork';
import { ButtonPage } from '@/components/pages/ButtonPage';
import { StepColumn } from '@/components/pages/StepColumn';
import { useLargeText } from '@/components/shownState';
import { NText } from '@/components/text/NText';
import type { Action } from '@/core/action';
import { useTranslate } from '@/i18n/useTranslate';
import { KitTextInput } from '@/kit/forms/KitTextInput';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { useToast } from '@/state/notifications/toastHooks';
import { selectIsNameTaken } from '@/state/playlists/lostAlbum';
import type { RootState } from '@/state/rootState';
import { useAssignStep } from './useAssignStep';

/** The first step of a new album, and the only question that every kind asks. */
export function NewAlbumName() {
  const t = useTranslate();
  const largeText = useLargeText();
  const { getState } = useStore<RootState, Action>();
  const toast = useToast();
  const { navigate } = useAppNavigation();
  const goOn = useAssignStep();
  const { name: givenName = '', isSharedAlbum, ...connected } = useRouteParams<'NewAlbumName'>();
  const [playlistName, setPlaylistName] = useState(givenName);
  const isBlank = !playlistName.trim();
  useOpenWork(() => !isBlank);

  function next() {
    if (isBlank) return;
    if (selectIsNameTaken(getState(), playlistName)) {
      toast.fail(t('playlists.playlistNamesExists'));
    } else if (connected.isConnectedAlbum) {
      goOn({ ...connected, uploadAssets: false, playlistName });
    } else {
      navigate('NewPlaylistSource', { playlistName, isSharedAlbum });
    }
  }
  return (
    <ButtonPage button={{ tl: 'common.next', testID: 'Change', disabled: isBlank, onPress: next }}>
      <StepColumn>
        <NText tl="playlists.nameYourAlbum" typeScale="heading2NotoSans" mb={12} />
        <NText tl="playlists.playlistNameExample" typeScale="bodySmall" align="left" />
        <KitTextInput
          testID="AlbumName"
          accessibilityLabel={t('playlists.playlistName')}
          autoCorrect={false}
          autoFocus
          maxLength={100}
          mobileLegibilityDisabled={!largeText}
          returnKeyType="next"
          value={playlistName}
          onChangeText={setPlaylistName}
          onSubmitEditing={next}
        />
      </StepColumn>
    </ButtonPage>
  );
}
