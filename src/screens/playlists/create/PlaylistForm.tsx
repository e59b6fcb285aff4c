import type { ReactNode } from 'react';
import { StyleSheet, type TextInputProps } from 'react-native';
import { useSelector } from 'react-redux';
import { Form, TextInput2 } from '@/components/forms/formFieldBindings';
import { ButtonPage } from '@/components/pages/ButtonPage';
import { useTranslate } from '@/i18n/useTranslate';
import { LoadingModal } from '@/kit/modals/LoadingModal';
import { selectForm } from '@/state/forms/formSelectors';
import { type FormSettings, submitForm } from '@/state/forms/forms';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import { nameIsRequired } from '../shared/nameIsRequired';

const FORM = 'CreatePlaylistForm';

interface PlaylistFormProps extends Omit<FormSettings, 'initialValues' | 'validate'> {
  initialName?: string | undefined;
  field?: Pick<TextInputProps, 'maxLength' | 'autoCapitalize' | 'selectionColor'>;
  /** Stands above the name. */
  explanation?: ReactNode;
  /** Hears each press of the button. */
  onConfirm?: () => void;
  children?: ReactNode;
}

/** A screen that asks for the name of an album and makes it at once. */
export function PlaylistForm(props: PlaylistFormProps) {
  const { initialName, field, explanation, onConfirm, children, ...settings } = props;
  const t = useTranslate();
  const isConnected = useSelector(selectIsConnected);
  const form = useSelector((state: RootState) => selectForm(state, FORM));
  const isReady = isConnected && !!form?.valid;
  function confirm() {
    if (!isReady) return;
    onConfirm?.();
    void submitForm(FORM);
  }
  return (
    <ButtonPage
      isOnlineOnly
      button={{ tl: 'common.confirm', testID: 'Confirm', disabled: !isReady, onPress: confirm }}
    >
      {explanation}
      <Form
        form={FORM}
        initialValues={{ name: initialName }}
        validate={nameIsRequired}
        {...settings}
        style={styles.form}
      >
        <TextInput2
          name="name"
          testID="PlaylistName"
          placeholder={t('playlists.playlistName')}
          autoCorrect={false}
          autoFocus
          maxLength={100}
          {...field}
          returnKeyType="done"
          onSubmitEditing={confirm}
        />
      </Form>
      {children}
      <LoadingModal visible={!!form?.submitting} text={t('common.loading')} />
    </ButtonPage>
  );
}

const styles = StyleSheet.create({ form: { paddingHorizontal: 16, paddingVertical: 8 } });
