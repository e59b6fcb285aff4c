/*
 * Fills, checks and saves the sections of the beneficiary form, for new contacts as well as for
 * stored ones. Form keeps the values in the store under one name; a submit validates them and
 * passes them to save, which sends what differs from the stored records and waits for the answer.
 * A refusal is thrown back to the form, while success closes the screen or first shows a
 * confirmation. The ref of unsent records carries over from one try to the next.
 */
import { useRef } from 'react';
import { useSelector } from 'react-redux';
import { Form } from '@/components/forms/Form';
import { Loader } from '@/components/loader/Loader';
import { ButtonPage } from '@/components/pages/ButtonPage';
import { StepColumn } from '@/components/pages/StepColumn';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import { BeneficiariesRefused } from '@/core/settings/beneficiariesRefused';
import { useTranslate } from '@/i18n/useTranslate';
import { Dialogue } from '@/kit/dialogue/Dialogue';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { changeField, submitForm } from '@/state/forms/forms';
import { useAppDispatch, useIsConnected, useSelectUser } from '@/state/hooks';
import type { RootState } from '@/state/rootState';
import { settingsPage } from '../settingsPage';
import { BeneficiarySection } from './BeneficiarySection';
import { editedRecords, SECTIONS, sectionsOf, validateBeneficiaries } from './beneficiaryRules';

/**
 * This name ties the parts together: the Form, submitForm, changeField and both selectors on
 * state.form must use the same one.
 */
const FORM = 'AddBeneficiary';
const submit = () => submitForm(FORM);

/** Appoints up to three beneficiaries at once, or changes those who are appointed. */
export function AddBeneficiary() {
  const t = useTranslate();
  // Opened without parameters, the screen adds contacts and starts with empty sections.
  const { isEdit = false, beneficiaries = [] } = useRouteParams<'AddBeneficiary'>();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const isConnected = useIsConnected();
  const { email, username } = useSelectUser();
  // Before the form is registered in the store this is undefined, which keeps the button disabled
  // just as false does.
  const canSubmit = useSelector(({ form }: RootState) => form[FORM]?.valid && form[FORM].dirty);
  const isSubmitting = useSelector(({ form }: RootState) => form[FORM]?.submitting);
  const allSet = useRef<ModalHandle>(null);
  /** Whoever was sent once may be stored as sent, although the save was refused. */
  const unsent = useRef(beneficiaries);

  async function save(values: Record<string, unknown>) {
    // The section name stays paired with its record, because a partial refusal needs it to clear
    // the right section.
    const records = editedRecords(values, unsent.current);
    const payload = records.map(([, record]) => record);
    // This happens before the answer is known. A contact sent once is no longer compared with its
    // old record, so the next try sends it again even if the user has put the old values back.
    unsent.current = unsent.current.filter(({ id }) => !payload.some(sent => sent.id === id));
    const type = isEdit ? types.UPDATE_BENEFICIARY : types.ADD_BENEFICIARY;
    try {
      // The dispatch gives no result by itself; save waits until whoever handles the action calls
      // resolve or reject.
      await new Promise<void>((resolve, reject) => dispatch({ type, payload, resolve, reject }));
    } catch (failure) {
      if (!(failure instanceof BeneficiariesRefused)) throw failure;
      // Those who were added leave the form, or the next try would add them again.
      for (const [section, record] of records) {
        // The comparison is by identity, so refused has to hold the very objects from the payload.
        // If A and B are new and B is refused, A's section is emptied and B's stays for the next
        // try. Contacts with an id stay too, as sending them again is an update.
        if (record.id === undefined && !failure.refused.includes(record))
          changeField(FORM, section, undefined);
      }
      // Throwing again tells the form that the submit failed, and it skips the closing steps
      // below.
      throw failure;
    }
    if (isEdit) close();
    else allSet.current?.open();
  }

  // Serves both the OK button and a close request of the dialogue, so the confirmation cannot be
  // dismissed with the finished form left behind.
  function leave() {
    allSet.current?.close();
    close();
  }
  return (
    <Form
      form={FORM}
      initialValues={sectionsOf(beneficiaries)}
      validate={values => validateBeneficiaries(values, [email, username])}
      onSubmit={save}
      style={settingsPage.page}
    >
      <ButtonPage
        isOnlineOnly
        button={{
          tl: isEdit ? 'common.save' : 'digitalSuccession.add',
          testID: 'AddBeneficiaryRequest',
          disabled: !isConnected || !canSubmit,
          onPress: submit,
        }}
      >
        <StepColumn>
          <NText tl="digitalSuccession.addBeneficiaryText" color="grey700" />
          {SECTIONS.map((name, index) => (
            <BeneficiarySection key={name} name={name} number={index + 1} onSubmit={submit} />
          ))}
        </StepColumn>
      </ButtonPage>
      {isSubmitting && <Loader tl={isEdit ? 'common.processing' : 'common.loading'} />}
      <Dialogue ref={allSet} withClose={false} onRequestClose={leave}>
        <Dialogue.Title>{t('digitalSuccession.allSet')}</Dialogue.Title>
        <Dialogue.Description>{t('digitalSuccession.dialogueDesc')}</Dialogue.Description>
        <Dialogue.Action color="blue" onPress={leave}>
          {t('common.ok')}
        </Dialogue.Action>
      </Dialogue>
    </Form>
  );
}
