/*
 * Pins down the rules for beneficiaries: which messages a set of contacts gets, which sections
 * count as filled, and which records are sent after an edit. Contacts pass through sectionsOf
 * first, so the tests work on the same section names as the form.
 */
import { editedRecords, recordsOf, sectionsOf, validateBeneficiaries } from './beneficiaryRules';

const ada = { firstName: 'Ada', lastName: 'Lee', email: 'ada@mail.example' };
const own = { ...ada, email: 'me@mail.example' };
/**
 * The name keeps this section filled, so the missing address is reported instead of the section
 * being ignored.
 */
const blank = { ...ada, email: '' };
const IN_USE = { email: ['Email address is already in use'] };
const REQUIRED = { email: ['Email address is required.'] };

// Each row gives contacts and the messages expected per faulty section. A shared address is
// reported before an own one, so the own address twice gives "in use" for both. Missing addresses
// do not count as equal to each other, and the comparison respects case. The fourth contact
// becomes beneficiary3, which has no section on the screen, so its missing address gives no
// message.
test.each([
  ['blanks around the address', [{ ...ada, email: ' ada@mail.example ' }], []],
  [
    'a name like a web address',
    [{ ...ada, lastName: 'Anna.Lee' }],
    [{ lastName: ['Last name cannot contain a URL.'] }],
  ],
  [
    'two broken rules',
    [{ ...ada, firstName: '&'.repeat(31) }],
    [{ firstName: ['Your first name exceeded 30 characters.'] }],
  ],
  [
    'a long relationship',
    [{ ...ada, relationship: 'x'.repeat(31) }],
    [{ relationship: ['Relationship exceeded 30 characters.'] }],
  ],
  ['half an address', [{ ...ada, email: 'ada@mail' }], [{ email: ['Email address is invalid.'] }]],
  ['the own address', [own], [{ email: ['You cannot use own email address'] }]],
  ['the own address twice', [own, own], [IN_USE, IN_USE]],
  ['addresses that differ in case', [ada, { ...ada, email: 'Ada@mail.example' }], []],
  ['two missing addresses', [blank, blank], [REQUIRED, REQUIRED]],
  [
    'a faulty fourth contact',
    [...['a', 'b', 'c'].map(name => ({ ...ada, email: `${name}@mail.example` })), blank],
    [],
  ],
])('%s', (_what, beneficiaries, messages) => {
  // Object.values drops the section names, so a row lists messages in section order and leaves out
  // contacts without any.
  expect(Object.values(validateBeneficiaries(sectionsOf(beneficiaries), [own.email]))).toEqual(messages);
});

test('only filled sections are sent, and a form without any is invalid', () => {
  // The empty section disappears, the unfamiliar field "since" is kept, and the missing
  // relationship is sent as an empty string.
  const values = { beneficiary0: {}, beneficiary2: { ...ada, id: 7, since: 2020 } };
  expect(recordsOf(values)).toEqual([['beneficiary2', { ...ada, id: 7, since: 2020, relationship: '' }]]);
  expect(validateBeneficiaries({ beneficiary0: {} }, [])).not.toEqual({});
});

test('of stored beneficiaries only the edited ones are sent', () => {
  const stored = [
    { ...ada, id: 1 },
    { ...own, id: 2 },
  ];
  // The first contact is unchanged and stays out, the second differs in its last name. The third
  // has the same details as the first but no id, so it counts as new.
  const edited = { ...own, id: 2, lastName: 'Li' };
  const values = { ...sectionsOf(stored), beneficiary1: edited, beneficiary2: ada };
  expect(editedRecords(values, stored).map(([, { id, lastName }]) => [id, lastName])).toEqual([
    [2, 'Li'],
    [undefined, 'Lee'],
  ]);
});
