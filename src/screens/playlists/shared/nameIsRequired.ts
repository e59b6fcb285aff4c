/*
 * Form validation that refuses a name missing or all blanks.
 */
import i18n from '@/i18n/i18n';

export const nameIsRequired = ({ name }: Record<string, unknown>) =>
  String(name ?? '').trim() ? {} : { name: i18n.t('common.fieldRequired') };
