/*
 * Edits a playlist's name in a local copy and sends it with `resolve` and `reject` callbacks. Both
 * outcomes unlock the form and fetch the playlists again, but only success closes the dialog.
 * `lastSent` remembers the name of the latest attempt, so that a rename which did take effect
 * despite a reported failure can be recognised on the next submission.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { ActionTitle } from '@/components/dialogs/ActionTitle';
import { useLengthToast } from '@/components/forms/useLengthToast';
import { Loader } from '@/components/loader/Loader';
import { useLargeText } from '@/components/shownState';
import * as types from '@/core/actionTypes';
import { useTranslate } from '@/i18n/useTranslate';
import { KitTextInput } from '@/kit/forms/KitTextInput';
import { useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useToast } from '@/state/notifications/toastHooks';
import { selectPlaylists, useCreateSelectPlaylistById } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

const LONGEST_NAME = 254;

export function PlaylistRenameDialog() {
  const t = useTranslate();
  const { playlistId = -1 } = useRouteParams<'PlaylistRenameDialog'>();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const close = useCloseScreen();
  const showLengthToast = useLengthToast();
  const largeText = useLargeText();
  const playlists = useSelector(selectPlaylists);
  const current = useSelector(useCreateSelectPlaylistById({ playlistId }))?.name ?? '';
  // Takes the current name only at the first render. A later refresh of the playlists changes
  // `current` but leaves the typed text alone.
  const [name, setName] = useState(current);
  const [isSending, setIsSending] = useState(false);
  // A ref, since nothing on the screen depends on it.
  const lastSent = useRef('');

  // Reached from the button and from the keyboard, so it repeats the button's test for a blank
  // name. Trimming serves that test only; the name is sent as typed.
  function submit() {
    // Say 'Trip' was sent and failed, and the refresh then brought 'Trip' back as the current
    // name: submitting again only closes. This must come before the search for duplicates, which
    // would find the playlist itself and refuse.
    if (!name.trim() || isSending) return;
    // The response was lost, but the service had taken the name.
    if (name === current && name === lastSent.current) return close();
    // Case matters in this comparison, so changing 'trip' to 'Trip' passes.
    if (playlists.some(playlist => playlist.name === name)) {
      toast.fail(t('playlists.playlistNamesExists'));
      return;
    }
    // Fetching after a failure, too, is what lets `current` catch up with a name that was taken
    // after all.
    const settle = () => {
      setIsSending(false);
      dispatch({ type: types.GET_PLAYLISTS });
    };
    setIsSending(true);
    lastSent.current = name;
    dispatch({
      type: types.RENAME_PLAYLIST,
      payload: {
        playlistId,
        name,
        resolve() {
          settle();
          close();
        },
        // The dialog and the typed name stay, ready for another attempt.
        reject(reason) {
          settle();
          toast.fail(reason);
        },
      },
    });
  }
  return (
    <>
      <ActionDialog
        titleTl="playlists.renamePlaylist"
        contentComponent={
          <View style={styles.content}>
            <ActionTitle tl="playlists.renamePlaylist" />
            <KitTextInput
              testID="PlaylistName"
              accessibilityLabel={t('playlists.renamePlaylist')}
              value={name}
              onChangeText={text => {
                setName(text);
                // The field accepts at most `LONGEST_NAME` characters, so the toast comes on
                // reaching the 254th and not only beyond it.
                if (text.length >= LONGEST_NAME) showLengthToast();
              }}
              maxLength={LONGEST_NAME}
              autoFocus
              keyboardType="email-address"
              autoCapitalize="none"
              autoCorrect={false}
              autoComplete="off"
              editable={!isSending}
              mobileLegibilityDisabled={!largeText}
              onSubmitEditing={submit}
              style={styles.field}
            />
          </View>
        }
        buttons={[
          { tl: 'common.cancel', textColor: 'grey04' },
          {
            tl: 'common.submit',
            textColor: name.trim() ? 'teal700' : 'grey04',
            disabled: !name.trim(),
            throttleTime: 800,
            onPress: submit,
          },
        ]}
        dismissable={!isSending}
      />
      {isSending && <Loader />}
    </>
  );
}

const styles = StyleSheet.create({ content: { padding: 24 }, field: { marginTop: 20 } });
