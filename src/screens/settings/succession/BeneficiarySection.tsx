/*
 * Renders the inputs of one contact and binds them to the surrounding form by name. The component
 * holds no values itself: they live in the form under the section's name, and submitting from the
 * keyboard calls the handler passed in.
 */
import { StyleSheet, View } from 'react-native';
import { TextInputField } from '@/components/forms/TextInputField';
import { useTranslate } from '@/i18n/useTranslate';
import { KitText } from '@/kit/text/KitText';

/** The placeholders are the same in every language. */
const fields = [
  { field: 'firstName', placeholder: 'First Name', testID: 'tiFirstName' },
  { field: 'lastName', placeholder: 'Last Name', testID: 'tiLastName' },
  { field: 'email', placeholder: 'Email Address', testID: 'tiEmail' },
  { field: 'relationship', placeholder: 'Relationship (Optional)', testID: 'tiRelationship' },
];

interface BeneficiarySectionProps {
  name: string;
  /**
   * Counts from 1 for the reader, while name counts from 0: beneficiary0 is shown as number 1.
   */
  number: number;
  onSubmit: () => void;
}

export function BeneficiarySection({ name, number, onSubmit }: BeneficiarySectionProps) {
  const t = useTranslate();
  // The title is also part of the inputs' accessibility labels, since the same placeholders return
  // in every section and would not tell a listener whose address is meant.
  const title = `${t('digitalSuccession.beneficiary')} ${number}`;
  // A dotted name such as beneficiary0.email nests the value in an object per section, the shape
  // that recordsOf reads. Submitting keeps the focus except in the last field, which gives it up.
  return (
    <View testID={name} style={styles.section}>
      <KitText accessibilityRole="header" textStyle="headlineBold" color="black">
        {title}
      </KitText>
      {fields.map(({ field, placeholder, testID }) => (
        <TextInputField
          key={field}
          name={`${name}.${field}`}
          testID={testID}
          placeholder={placeholder}
          accessibilityLabel={`${title}, ${placeholder}`}
          keyboardType={field === 'email' ? 'email-address' : 'default'}
          autoCapitalize="none"
          autoCorrect={false}
          maxLength={254}
          highlight
          willResetWhenDefaultChanges
          submitBehavior={field === 'relationship' ? 'blurAndSubmit' : 'submit'}
          onSubmitEditing={onSubmit}
          style={styles.input}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 10, marginTop: 12 }, input: { minHeight: 48 } });
