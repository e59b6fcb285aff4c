import { textOf } from '@/components/forms/boundField';
import { tilesOrTextAnswer } from '@/components/wizard/TilesOrText';
import { type ConstrainedField, createConstrains, validator } from '@/i18n/forms/validators';
import i18n from '@/i18n/i18n';

type Values = Record<string, unknown>;

/** The rules of a form with one field; blanks around its text do not count. */
export const validateTrimmed = (field: ConstrainedField) => (values: Values) =>
  validator({ [field]: textOf(values[field]).trim() }, createConstrains([field])) ?? {};

export const requireTileOrText = (field: string) => (values: Values) => {
  const message = i18n.t('common.fieldRequired');
  return tilesOrTextAnswer(field, values) ? {} : { [field]: message, [`${field}Other`]: message };
};
