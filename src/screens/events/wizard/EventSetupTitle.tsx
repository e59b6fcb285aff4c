/*
 * Asks for the name of the event in a form with a single field, prefilled with the stored name. A
 * valid title goes on to the start page as eventTitle, next to the untouched name, and eventRecord
 * later saves eventTitle as the name.
 */
import { Keyboard } from 'react-native';
import { textOf } from '@/components/forms/boundField';
import { WizardField } from '@/components/wizard/WizardField';
import { WizardForm } from '@/components/wizard/WizardForm';
import { getTrimmedValues } from '@/core/formatText';
import { createConstrains, validator } from '@/i18n/forms/validators';
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';

export function EventSetupTitle() {
  const t = useTranslate();
  const params = useRouteParams<'EventSetupTitle'>();
  const { navigate } = useAppNavigation();
  return (
    <WizardForm
      form="EventSetupTitle"
      titleTl="events.qEventTitle"
      descriptionTl="events.eventName"
      initialValues={{ eventTitle: params.name }}
      validate={values => validator(getTrimmedValues(values), createConstrains(['eventTitle'])) ?? {}}
      onSubmit={({ eventTitle }) => {
        Keyboard.dismiss();
        // Validation looks at a trimmed copy of the values, so the title is trimmed here as well
        // to pass on what was checked: ' Party ' becomes 'Party'.
        navigate('EventSetupDateTimeStart', { ...params, eventTitle: textOf(eventTitle).trim() });
      }}
    >
      <WizardField
        name="eventTitle"
        testID="tiName"
        accessibilityLabel={t('common.name')}
        autoFocus
        maxLength={100}
      />
    </WizardForm>
  );
}
