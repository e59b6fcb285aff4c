/*
 * Wraps a `Dialogue` in a form and gives the owner a handle to open, close and reset it. The
 * form's state lives in the store under the name `form`, from which the validity and the sending
 * state are read back to steer the submit action and the busy card. Neither cancelling nor
 * submitting closes the card here: the owner does that through the handle, for instance in its
 * `onCancel`.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Form } from '@/components/forms/Form';
import { useTranslate } from '@/i18n/useTranslate';
import { Dialogue } from '@/kit/dialogue/Dialogue';
import { everyOrientation } from '@/kit/modals/everyOrientation';
import type { ModalHandle } from '@/kit/modals/KitModal';
import type { ColorValueOrName } from '@/kit/theme/colorPalette';
import { selectForm } from '@/state/forms/formSelectors';
import { type FormSettings, resetForm, submitForm } from '@/state/forms/forms';
import type { RootState } from '@/state/rootState';

export interface ModalFormHandle extends ModalHandle {
  reset: () => void;
}

export interface ModalFormProps extends FormSettings {
  ref?: Ref<ModalFormHandle>;
  /**
   * The key of the form's state in the store, used for reading, resetting and submitting alike.
   */
  form: string;
  enableReinitialize?: boolean;
  /** The cancel action, and every other way to dismiss the card. */
  onCancel: () => void;
  /** The parts of a `Dialogue`; fields go into its `Additional`. */
  children: ReactNode;
  resetOnOpen?: boolean;
  cancelText?: string;
  submitText?: string;
  submitColor?: ColorValueOrName;
  withClose?: boolean;
  withLoadingText?: boolean;
  loadingText?: string;
}

/** A form in a card over the screen, which opens and closes it; a busy card stands in while it is sent. */
export function ModalForm(props: ModalFormProps) {
  const { ref, form, onCancel, children, resetOnOpen = true, ...looks } = props;
  const { cancelText, submitText, submitColor = 'blue', withClose = false, ...rest } = looks;
  // The looks are peeled off in steps, so what remains in `settings` is meant for `Form`. A new
  // prop for the card must be taken out here too, or it is passed on to the form.
  const { withLoadingText = true, loadingText, ...settings } = rest;
  const t = useTranslate();
  const dialogue = useRef<ModalHandle>(null);
  // Follows the calls to the handle and not the animation: it turns false as soon as `close` is
  // called, which stops a second submit while the card fades.
  const [isOpen, setIsOpen] = useState(false);
  const isValid = useSelector((state: RootState) => !!selectForm(state, form)?.valid);
  const isSubmitting = useSelector((state: RootState) => !!selectForm(state, form)?.submitting);

  // Without a list of dependencies the handle is rebuilt at each render, so it sees the current
  // `form` and `resetOnOpen`.
  useImperativeHandle(ref, () => ({
    open(callback) {
      // Comes before the opening, so the card does not appear with what was typed last time.
      if (resetOnOpen) resetForm(form);
      setIsOpen(true);
      dialogue.current?.open(callback);
    },
    close(callback) {
      setIsOpen(false);
      dialogue.current?.close(callback);
    },
    reset: () => resetForm(form),
  }));

  // While the form is being sent, a request to close is swallowed, so the card cannot be dismissed
  // that way halfway through.
  return (
    <Form form={form} {...settings} style={styles.aside}>
      <Dialogue
        ref={dialogue}
        withClose={withClose}
        loading={isSubmitting}
        withText={withLoadingText}
        text={loadingText || t('common.loading')}
        supportedOrientations={everyOrientation}
        onRequestClose={isSubmitting ? () => {} : onCancel}
      >
        {children}
        <Dialogue.Action onPress={onCancel}>{cancelText || t('common.cancel')}</Dialogue.Action>
        <Dialogue.Action
          color={isValid ? submitColor : 'grey02'}
          // The card is still there while it fades.
          disabled={!isValid || !isOpen}
          onPress={() => void submitForm(form)}
        >
          {submitText || t('common.submit')}
        </Dialogue.Action>
      </Dialogue>
    </Form>
  );
}

const styles = StyleSheet.create({ aside: { position: 'absolute' } });
