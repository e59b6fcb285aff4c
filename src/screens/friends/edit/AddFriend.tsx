import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { FormKitTextInput } from '@/components/forms/FormKitTextInput';
import { Loader } from '@/components/loader/Loader';
import { ButtonPage } from '@/components/pages/ButtonPage';
import { useLargeText } from '@/components/shownState';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import { ERROR_INVALID } from '@/core/commonConstants';
import { createConstrains, emailFormat, isValidEmail, validator } from '@/i18n/forms/validators';
import { useTranslate } from '@/i18n/useTranslate';
import { silent } from '@/kit/spoken/silent';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { useAppDispatch } from '@/state/hooks';
import { useToast } from '@/state/notifications/toastHooks';
import { selectIsConnected, selectPlaylists } from '@/state/selectors';
import { playlistForRequest } from './offeredPlaylist';
import { PlaylistCheckbox } from './PlaylistCheckbox';
import { useFriendDraft } from './useFriendDraft';
import { useFriendRequest } from './useFriendRequest';

const ERROR_MARK_MS = 1000;

/** Asks somebody to be a friend, and settles where their photos will go. */
export function AddFriend() {
  const t = useTranslate();
  const { onAddFriendFinish } = useRouteParams<'AddFriend'>();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const navigation = useAppNavigation();
  const largeText = useLargeText();
  const isConnected = useSelector(selectIsConnected);
  const draft = useFriendDraft({ type: types.DEFAULT_ADD_FRIEND });
  const playlist = playlistForRequest(useSelector(selectPlaylists), draft.playlistId);
  const [text, setText] = useState(draft.lookupKey ?? '');
  const [sends, setSends] = useState(false);
  const { isSubmitting, submit } = useFriendRequest();

  const { hasError } = draft;
  useEffect(() => {
    if (!hasError) return;
    const unmark = () => dispatch({ type: types.RESET_ADD_FRIEND_ERROR, payload: { hasError: '' } });
    const timer = setTimeout(unmark, ERROR_MARK_MS);
    return () => clearTimeout(timer);
  }, [hasError, dispatch]);

  const leave = useEffectEvent(() => {
    if (!draft.isNewPlaylist) dispatch({ type: types.DEFAULT_ADD_FRIEND });
  });
  useEffect(() => () => leave(), []);

  function choosePlaylist() {
    setSends(true);
    if (!playlist) return navigation.push('AddNewPlaylist');
    const payload = { lookupKey: text, playlistId: playlist.id, hasError: '', isNewPlaylist: 0 };
    dispatch({ type: types.UPDATE_ADD_FRIEND, payload });
    navigation.push('PlaylistSelection');
  }

  const refuse = (reason: string) => toast.fail(reason, { icon: ERROR_INVALID });

  function sendRequest() {
    if (!isValidEmail(text)) {
      const reason = t('users.errorInvalidUsernameOrEmail');
      dispatch({ type: types.RESET_ADD_FRIEND_ERROR, payload: { hasError: reason } });
      return refuse(reason);
    }
    const playlistId = sends ? playlist?.id : -1;
    if (playlistId === undefined) return refuse(t('playlists.noPlaylistAssigned'));
    const lookupKey = emailFormat(text);
    Keyboard.dismiss();
    submit({ type: types.ADD_FRIEND, payload: { lookupKey, playlistId } }, () => {
      dispatch({ type: types.DEFAULT_ADD_FRIEND });
      onAddFriendFinish?.(lookupKey);
    });
  }

  const isValid = !validator({ customEmail: text.trim() }, createConstrains(['customEmail']));
  return (
    <ButtonPage
      isOnlineOnly
      button={{ tl: 'friends.addFriend', disabled: !isValid || !isConnected, onPress: sendRequest }}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <NText {...silent} tl="users.emailOrUsername" mb={8} />
        <FormKitTextInput
          testID="tiCustomEmail"
          accessibilityLabel={t('users.emailOrUsername')}
          aria-invalid={!!hasError}
          defaultValue={text}
          onChange={setText}
          size={largeText ? 'xmedium' : 'medium'}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          maxLength={254}
          hideError
          style={[styles.field, !!hasError && styles.refused]}
        />
        <PlaylistCheckbox
          playlist={playlist}
          sends={sends}
          onChange={setSends}
          onPressPlaylist={choosePlaylist}
        />
        <NText role="heading" tl="common.note" typeScale="heading5" mb={4} />
        <NText tl="friends.addingFriendText" typeScale="bodySmall" color="grey04" />
      </ScrollView>
      {isSubmitting && <Loader isFullScreenModal />}
    </ButtonPage>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, paddingBottom: 110 },
  field: { minHeight: 44 },
  refused: { borderColor: color.red },
});
