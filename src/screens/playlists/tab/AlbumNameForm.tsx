/*
 * A form with one field that renames an album. What is typed lives in the store's form state and
 * is read back trimmed; the keyboard's done key and the button both submit through the same check.
 * Submitting runs `rename`, which waits for the request and then returns to the Photos screen, or
 * shows a toast on failure.
 */
import { useSelector } from 'react-redux';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { Form, TextInput2 } from '@/components/forms/formFieldBindings';
import { dispatchPromise } from '@/components/loader/dispatchPromise';
import { NText } from '@/components/text/NText';
import { RENAME_ALBUM, SHOW_TOAST_ERROR } from '@/core/actionTypes';
import { NAME_ALBUM_ANALYTICS } from '@/core/contentAnalyticsEvents';
import type { Album } from '@/core/records/albumRecords';
import i18n from '@/i18n/i18n';
import { useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { selectFormValue, selectIsFormSubmitting } from '@/state/forms/formSelectors';
import { submitForm } from '@/state/forms/forms';
import { useAppDispatch } from '@/state/hooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';

/**
 * The form, both selectors and `submitForm` have to use this same key to meet in the store.
 */
const FORM = 'AlbumName';
const MAX_LENGTH = 100;

/** Gives an older album another name. */
export function AlbumNameForm({ album }: { album: Album }) {
  const { returnTo } = useAppNavigation();
  const dispatch = useAppDispatch();
  const isConnected = useSelector(selectIsConnected);
  const typed = useSelector((state: RootState) => selectFormValue(state, FORM, 'name'));
  const isSubmitting = useSelector((state: RootState) => selectIsFormSubmitting(state, FORM));
  // Anything but a string counts as empty. ' Summer ' becomes 'Summer', and blanks alone leave the
  // button disabled.
  const name = typeof typed === 'string' ? typed.trim() : '';
  const submit = () => {
    // The done key works even while the button is disabled, so an empty name is stopped here.
    if (name) void submitForm(FORM);
  };

  async function rename() {
    try {
      // Thrown as a string, so that the handler below shows these very words and no request is
      // sent.
      if (!isConnected) throw i18n.t('common.noInternetConnection');
      await dispatchPromise({ type: RENAME_ALBUM, payload: { albumId: album.id, name } }, dispatch);
      analytics.logEvent(NAME_ALBUM_ANALYTICS);
      returnTo('Photos');
    } catch (reason) {
      // A string is shown as it is; any other reason, such as an `Error`, gives the general text.
      // The user stays on the form with the typed name.
      const text = typeof reason === 'string' ? reason : i18n.t('common.errorOccured');
      dispatch({ type: SHOW_TOAST_ERROR, payload: { text } });
    }
  }

  return (
    <Form form={FORM} initialValues={{ name: album.name }} onSubmit={rename} style={{ gap: 16 }}>
      <NText tl="albums.renameAlbum" typeScale="heading4Lg" align="center" />
      <TextInput2
        name="name"
        testID="Name"
        placeholder={i18n.t('albums.albumName')}
        maxLength={MAX_LENGTH}
        autoFocus
        returnKeyType="done"
        onSubmitEditing={submit}
      />
      <ButtonCTA
        type="filled-rounded"
        tl="common.submit"
        disabled={!name}
        loading={isSubmitting}
        onPress={submit}
      />
    </Form>
  );
}
