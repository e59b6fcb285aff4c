import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useConfirmedRequest } from '@/components/dialogs/useConfirmedRequest';
import { FormKitTextInput } from '@/components/forms/FormKitTextInput';
import { Loader } from '@/components/loader/Loader';
import { useLargeText } from '@/components/shownState';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import { ERROR_INVALID } from '@/core/commonConstants';
import type { Friend } from '@/core/records/friendRecords';
import { createConstrains, nameFormat, validator } from '@/i18n/forms/validators';
import { useTranslate } from '@/i18n/useTranslate';
import { silent } from '@/kit/spoken/silent';
import { useAppNavigation } from '@/navigation/navigation';
import { useAppDispatch } from '@/state/hooks';
import { useToast } from '@/state/notifications/toastHooks';
import { selectIsConnected, selectPlaylists } from '@/state/selectors';
import { unfriendQuestion } from '../friendQuestions';
import { FriendProfile } from './FriendProfile';
import { playlistForFriend } from './offeredPlaylist';
import { PlaylistCheckbox } from './PlaylistCheckbox';
import { useFriendDraft } from './useFriendDraft';
import { useFriendRequest } from './useFriendRequest';

interface FriendFormProps {
  friend: Friend;
  onChanged: (() => void) | undefined;
  showFriends: () => void;
}

const NAME_CHANGED = "You have successfully changed your friend's name.";

/** The name that the user gives a friend, the album for their photos, and the end of the friendship. */
export function FriendForm({ friend, onChanged, showFriends }: FriendFormProps) {
  const t = useTranslate();
  const { fullName = '', username, email } = friend;
  const isPending = friend.status === 'pending';
  const dispatch = useAppDispatch();
  const toast = useToast();
  const navigation = useAppNavigation();
  const confirm = useConfirmedRequest();
  const largeText = useLargeText();
  const isConnected = useSelector(selectIsConnected);
  const playlists = useSelector(selectPlaylists);
  const draft = useFriendDraft({ type: types.RESET_ADD_FRIEND_PLAYLIST, payload: { isNewPlaylist: 0 } });
  const { isSubmitting, submit } = useFriendRequest();
  const [name, setName] = useState(fullName);
  const [choice, setChoice] = useState<boolean>();
  // Until then the draft may hold the album of another friend.
  const [hasAskedForPlaylist, setHasAskedForPlaylist] = useState(false);

  const savedId = playlists.find(({ id }) => id === Number(friend.playlistId))?.id ?? -1;
  const draftId = hasAskedForPlaylist ? (draft.playlistId ?? -1) : -1;
  const playlist = playlistForFriend(playlists, draftId > 0 ? draftId : savedId);
  const sends = choice ?? savedId > 0;
  const playlistId = sends ? playlist?.id : -1;
  const isChanged = name !== fullName || playlistId !== savedId;

  function choosePlaylist() {
    const payload = { lookupKey: email, friendName: name, playlistId: playlist?.id ?? -1, isNewPlaylist: 0 };
    dispatch({ type: types.UPDATE_ADD_FRIEND, payload });
    setHasAskedForPlaylist(true);
    if (playlist) setChoice(true);
    navigation.push(playlist ? 'PlaylistSelection' : 'AddNewPlaylist');
  }

  function save() {
    if (validator({ friendName: name }, createConstrains(['friendName']))) return;
    if (playlistId === undefined) {
      const text = t('playlists.noPlaylistAssigned');
      return toast.fail(text, { icon: ERROR_INVALID });
    }
    const friendName = nameFormat(name);
    const type = isPending ? types.UPDATE_FRIEND_INVITE : types.UPDATE_FRIEND;
    Keyboard.dismiss();
    submit({ type, payload: { lookupKey: username, playlistId, friendName } }, () => {
      if (friendName !== fullName) toast.say(NAME_CHANGED);
      onChanged?.();
    });
  }

  function unfriend() {
    function onSuccess() {
      showFriends();
      onChanged?.();
    }
    confirm({ ...unfriendQuestion(friend), onSuccess, onError: showFriends });
  }

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <FriendProfile friend={friend} />
      <NText {...silent} tl="common.name" mb={8} />
      <FormKitTextInput
        testID="tiFriendName"
        accessibilityLabel={t('common.name')}
        defaultValue={name}
        onChange={setName}
        size={largeText ? 'xmedium' : 'medium'}
        autoCapitalize="none"
        autoCorrect={false}
        maxLength={64}
        hideError
        style={styles.field}
      />
      <PlaylistCheckbox
        playlist={playlist}
        sends={sends}
        onChange={setChoice}
        onPressPlaylist={choosePlaylist}
      />
      <PrimaryButton
        tl="common.saveChanges"
        testID="SaveChanges"
        disabled={!isChanged || !name || !isConnected}
        onPress={save}
      />
      <ButtonCTA
        destructive
        tl={isPending ? 'common.withdrawRequest' : 'friends.unfriend'}
        testID="ChangePasswordButton"
        disabled={!isConnected}
        onPress={unfriend}
        style={styles.parting}
      />
      {isSubmitting && <Loader isFullScreenModal />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, paddingBottom: 96 },
  field: { minHeight: 44 },
  parting: { marginTop: 16 },
});
