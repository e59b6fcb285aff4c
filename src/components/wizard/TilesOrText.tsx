import { textOf } from '@/components/forms/boundField';
import { useFormApi } from '@/components/forms/Form';
import { useTranslate } from '@/i18n/useTranslate';
import { SelectImagePicker, type SelectImagePickerProps } from './SelectImagePicker';
import { WizardField } from './WizardField';

type Rows = SelectImagePickerProps['rows'];

const textFieldOf = (name: string) => `${name}Other`;

/** The initial values for a stored answer: its tile where there is one, else its text. */
export function tilesOrTextValues(name: string, rows: Rows, stored: string | undefined) {
  if (!stored) return {};
  return { [rows.flat().some(tile => tile.value === stored) ? name : textFieldOf(name)]: stored };
}

export const tilesOrTextAnswer = (name: string, values: Record<string, unknown>) =>
  textOf(values[name] ?? values[textFieldOf(name)]).trim();

/** One answer in two fields of a form, `name` for a tile and `nameOther` for typed text; each empties the other. */
export function TilesOrText({ name, rows, testID }: { name: string; rows: Rows; testID: string }) {
  const t = useTranslate();
  const form = useFormApi();
  const clear = (field: string) => () => {
    form.change(field, undefined);
    form.resetFieldState(field);
  };
  return (
    <>
      <SelectImagePicker name={name} rows={rows} onChange={clear(textFieldOf(name))} />
      <WizardField
        name={textFieldOf(name)}
        testID={testID}
        placeholder={t('gifting.other')}
        maxLength={64}
        willResetWhenDefaultChanges
        onChange={clear(name)}
      />
    </>
  );
}
