/*
 * Defines which rules the value of each form field must meet and which message answers a broken
 * one. The table maps a field name to a function that builds its rules, and createConstrains calls
 * those functions for the fields a form asks for. The rules run in the listed order when a
 * validator walks through them, so presence stands first and the more specific checks follow.
 */
import { config } from '@/platform/appConfig';
import i18n from '../i18n';
import {
  equality,
  type FormRule,
  format,
  maximumLength,
  minimumLength,
  notFormat,
  presence,
} from './formRules';

/**
 * The star lets an empty text match, here and in the patterns below, so emptiness is left to the
 * presence rule.
 */
const NAME_CHARACTERS = /^[^&/:$%<>]*$/;
const ADDRESS_CHARACTERS = /^[\w:;<=>?@+.-]*$/;
const USER_NAME_CHARACTERS = /^[\w.-]*$/;
/** The letters of every language: "Großmutter" and "おばあちゃん" are names. */
const RECIPIENT_CHARACTERS = /^[\p{L}\p{M}\p{N}_-]*$/u;
/** Names are shown in invitations, where an address would read as an advertisement. */
const WEB_URL = /^([a-z\d]+:\/\/)?(\w+:\w+@)?[a-z\d.-]+\.[a-z]{2,4}(:\d+)?(\/.*)?$/i;

/** Any address but one of a frame, which could not receive the mails of the service. */
const CONTACT_EMAIL = new RegExp(
  `^[a-z0-9_-]+([.+][a-z0-9_-]+)*@(?!${config.frameMailDomain.replace(/\./g, '\\.')}$)([a-z0-9-]+\\.)+[a-z]{2,}$`,
  'i',
);

const { t } = i18n;

/**
 * Returns a function and not the rules themselves, so the translations are looked up when a form
 * is checked.
 */
const personName = (field: 'firstName' | 'lastName') => () => [
  presence(t(`users.${field}-required`)),
  maximumLength(30, t(`users.${field}-tooLong`)),
  notFormat(WEB_URL, t(`users.${field}-url`)),
  format(NAME_CHARACTERS, t(`users.${field}-symbol`)),
];

const contactEmail = () => [
  presence(t('users.email-required')),
  format(CONTACT_EMAIL, t('users.email-invalid')),
];

/**
 * The minimum serves both the check and the message: for city, 2 is the shortest length accepted
 * and the number shown.
 */
const eventDetail = (field: string, minimum: number) => () => [
  presence(t('common.fieldRequired')),
  minimumLength(minimum, t('events.tooShort', { field, length: minimum })),
  maximumLength(100, t('common.maxCharacters', { length: 100 })),
];

/**
 * With satisfies the table is checked but keeps its literal keys, from which ConstrainedField is
 * derived.
 */
const constraints = {
  firstName: personName('firstName'),
  lastName: personName('lastName'),
  friendName: () => [
    presence('friendName'),
    maximumLength(64, 'friendName'),
    format(NAME_CHARACTERS, 'friendName'),
  ],
  playlistName: () => [
    presence(t('common.fieldRequired')),
    maximumLength(100, t('common.maxCharacters', { length: 100 })),
  ],
  email: contactEmail,
  newEmail: contactEmail,
  // The comparison is exact, so a difference in upper and lower case counts as a mismatch with
  // newEmail.
  confirmNewEmail: () => [...contactEmail(), equality('newEmail', t('users.theEmailDoNotMatch'))],
  username: () => [
    presence(t('users.username-required')),
    minimumLength(4, t('users.username-tooShort')),
    format(USER_NAME_CHARACTERS, t('users.username-invalid')),
  ],
  password: () => [presence(t('users.password-required')), minimumLength(6, t('users.password-invalid'))],
  country: () => [presence(t('common.locationRequired'))],
  // Takes a user name or an address, hence no pattern that demands an at sign.
  customEmail: () => [
    presence(t('users.username-email-required')),
    minimumLength(4, t('users.username-tooShort')),
    maximumLength(254, t('common.maxCharacters', { length: 254 })),
    format(ADDRESS_CHARACTERS, t('users.errorInvalidUsernameOrEmail')),
  ],
  // Has no presence rule, so the field may be left out.
  relationship: () => [maximumLength(30, t('users.beneficiary-tooLong'))],
  recipientName: () => [
    presence(t('common.fieldRequired')),
    format(RECIPIENT_CHARACTERS, t('gifting.recipientname-invalid')),
  ],
  occasionOther: eventDetail('type', 4),
  eventTitle: eventDetail('title', 4),
  address: eventDetail('address', 4),
  city: eventDetail('city', 2),
  eventCountry: eventDetail('country', 2),
} satisfies Record<string, () => FormRule[]>;

export type ConstrainedField = keyof typeof constraints;

/** Build the rules when a form is checked, not before: their messages are in the language of the moment. */
export function createConstrains<Field extends ConstrainedField>(
  fields: readonly Field[] = [],
): Record<Field, FormRule[]> {
  // No fields give an empty object, and a field named twice ends up as one entry.
  return Object.fromEntries(fields.map(field => [field, constraints[field]()])) as Record<Field, FormRule[]>;
}

/** @public */
export const defaultConstrains = {
  // A getter, so each read builds the rule anew.
  get required(): FormRule[] {
    return [presence(t('common.fieldRequired'))];
  },
};
