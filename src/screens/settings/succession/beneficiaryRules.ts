import { deepEqual } from 'fast-equals';
import type { Beneficiary } from '@/core/records/settingsRecords';
import { createConstrains, validator } from '@/i18n/forms/validators';
import i18n from '@/i18n/i18n';

export const SECTIONS = ['beneficiary0', 'beneficiary1', 'beneficiary2'] as const;

type Values = Record<string, unknown>;

export const sectionsOf = (beneficiaries: readonly Beneficiary[]): Values =>
  Object.fromEntries(beneficiaries.map((beneficiary, index) => [`beneficiary${index}`, beneficiary]));

const isFilled = (section: unknown): section is Partial<Beneficiary> =>
  typeof section === 'object' && section !== null && Object.values(section).some(Boolean);

/** The filled sections by name, as they are sent; what else the service knows of a contact goes back unchanged. */
export const recordsOf = (values: Values): [section: string, record: Beneficiary][] =>
  Object.entries(values).flatMap(([name, section]) => {
    if (!isFilled(section)) return [];
    const { firstName = '', lastName = '', email = '', relationship } = section;
    return [[name, { ...section, firstName, lastName, email, relationship: relationship || '' }]];
  });

/** What was edited; another phone may have changed the others meanwhile. */
export function editedRecords(values: Values, beneficiaries: readonly Beneficiary[]) {
  const before = recordsOf(sectionsOf(beneficiaries)).map(([, record]) => record);
  return recordsOf(values).filter(([, record]) => !before.some(known => deepEqual(known, record)));
}

/** The messages by section and field. Contacts beyond the sections on the screen are not checked. */
export function validateBeneficiaries(values: Values, ownAddresses: readonly (string | undefined)[]): Values {
  const records = recordsOf(values);
  if (records.length === 0) return { isEmpty: true };
  const rules = createConstrains(['firstName', 'lastName', 'email', 'relationship']);

  function addressMessage(name: string, email: string) {
    if (!email) return undefined;
    if (records.some(([other, record]) => other !== name && record.email === email)) {
      return i18n.t('users.email-used');
    }
    return ownAddresses.includes(email) ? i18n.t('users.ownEmail') : undefined;
  }

  const errors: Values = {};
  for (const [name, record] of records) {
    if (!SECTIONS.some(shown => shown === name)) continue;
    const messages = validator({ ...record, email: record.email.trim() }, rules);
    const address = addressMessage(name, record.email);
    if (messages || address) errors[name] = { ...messages, ...(address && { email: [address] }) };
  }
  return errors;
}
