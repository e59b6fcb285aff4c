import { createConstrains, validator } from '@/i18n/forms/validators';
import type { TextKey } from '@/i18n/i18n';
import { config } from '@/platform/appConfig';

export interface Candidate {
  /** What the row shows. */
  name: string;
  /** What an invitation sends. */
  sendId: string;
  subText: TextKey;
  isEmail: boolean;
  isValid: boolean;
}

const SHORTEST_USERNAME = 4;

/** Whom a typed user name, frame address or e-mail address stands for, or why it stands for nobody. */
export function searchCandidate(text: string): Candidate | { errorText: TextKey } {
  const suffix = `@${config.frameMailDomain}`;
  const hasSuffix = text.toLowerCase().endsWith(suffix.toLowerCase());

  if (text.includes('@') && !hasSuffix) {
    const isValid = !validator({ newEmail: text }, createConstrains(['newEmail']));
    const subText = isValid ? 'playlists.inviteByEmail' : 'playlists.invalidEmail';
    return { name: text, sendId: text.toLowerCase(), subText, isEmail: true, isValid };
  }

  const name = hasSuffix ? text.slice(0, -suffix.length) : text;
  if (/[^\w.-]/.test(name)) return { errorText: 'users.username-invalid2' };
  if (name.length < SHORTEST_USERNAME) return { errorText: 'common.noResultsFound' };
  const sendId = (name + suffix).toLowerCase();
  return { name, sendId, subText: 'playlists.inviteByUsername', isEmail: false, isValid: true };
}
