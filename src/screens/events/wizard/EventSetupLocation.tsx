/*
 * Collects the address, city and country of an event in one form, prefilled from the stored event.
 * The list of fields drives what is rendered, validation works on trimmed values, and a valid
 * submit bundles the three texts into one location object for the content rules page.
 */
import { Keyboard, View } from 'react-native';
import { textOf } from '@/components/forms/boundField';
import { NText } from '@/components/text/NText';
import { WizardField } from '@/components/wizard/WizardField';
import { WizardForm } from '@/components/wizard/WizardForm';
import { getTrimmedValues } from '@/core/formatText';
import type { FormValues } from '@/i18n/forms/formRules';
import { createConstrains, validator } from '@/i18n/forms/validators';
import { useTranslate } from '@/i18n/useTranslate';
import { silent } from '@/kit/spoken/silent';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';

/**
 * The names tie the rows to the form: initialValues, validate and submit use the same three keys,
 * so a renamed field has to change in all of them. Each labelTl serves as the visible label and as
 * the accessibility label of the input.
 */
const fields = [
  { name: 'address', testID: 'tiAddress', labelTl: 'events.address' },
  { name: 'city', testID: 'tiCity', labelTl: 'events.city' },
  { name: 'country', testID: 'tiCountry', labelTl: 'events.country' },
] as const;

/**
 * Returns the errors by field name. The form gets an empty object when the validator has nothing
 * to report.
 */
function validate(values: FormValues) {
  // The country constraint is created under the name eventCountry, while the form field is called
  // country. It is moved to the field's name here; otherwise the constraint would look for a value
  // the form does not have.
  const { eventCountry: country, ...others } = createConstrains(['address', 'city', 'eventCountry']);
  return validator(getTrimmedValues(values), { ...others, country }) ?? {};
}

export function EventSetupLocation() {
  const t = useTranslate();
  const params = useRouteParams<'EventSetupLocation'>();
  const { navigate } = useAppNavigation();
  function submit({ address, city, country }: FormValues) {
    Keyboard.dismiss();
    // These keys matter later: eventRecord spreads the object into the saved event and uses the
    // city as locationName too.
    const location = { address: textOf(address), city: textOf(city), country: textOf(country) };
    navigate('EventSetupContentRules', { ...params, location });
  }
  return (
    <WizardForm
      form="EventSetupLocation"
      titleTl="events.qLocation"
      tp={{ name: params.eventTitle }}
      initialValues={{ address: params.address, city: params.city, country: params.country }}
      validate={validate}
      revealedField="address"
      onSubmit={submit}
    >
      {fields.map(({ labelTl, ...field }, index) => (
        <View key={field.name}>
          <NText
            {...silent}
            tl={labelTl}
            typeScale="bodySmall"
            color="neutralLight"
            mt={index > 0 ? 12 : 0}
            mb={6}
          />
          <WizardField {...field} accessibilityLabel={t(labelTl)} autoFocus={index === 0} maxLength={256} />
        </View>
      ))}
    </WizardForm>
  );
}
