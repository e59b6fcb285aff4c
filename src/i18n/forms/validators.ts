import type { PairingService } from '@/core/records/frameSpecRecords';
import { config } from '@/platform/appConfig';
import type { FormRule, FormValues } from './formRules';

export * from './formConstraints';

export const EMAIL_REGEX =
  /^([^<>()\]\\.,;:@"\s]+(\.[^<>()\]\\.,;:@"\s]+)*|".+")@(\[\d{1,3}(\.\d{1,3}){3}\]|([a-z\d-]+\.)+[a-z]{2,})$/i;

/** The first messages of each field that breaks a rule; undefined when all is well. */
export function validator(
  values: FormValues | undefined,
  constraints: Readonly<Record<string, readonly FormRule[]>> = {},
  messagesPerField = 1,
): Record<string, string[]> | undefined {
  if (!values) return undefined;
  const failed = Object.entries(constraints).flatMap(([field, rules]) => {
    const messages = rules.map(rule => rule(values[field], values)).filter(message => message !== undefined);
    return messages.length ? [[field, messages.slice(0, messagesPerField)] as const] : [];
  });
  return failed.length ? Object.fromEntries(failed) : undefined;
}

/** Completes a user name, also one with a wrong domain, to that user's frame address. */
export function emailFormat(text: string): string {
  const typed = text.trim();
  if (!typed || EMAIL_REGEX.test(typed)) return typed;
  const at = typed.indexOf('@');
  return `${at > 0 ? typed.slice(0, at) : typed}@${config.frameMailDomain}`;
}

/** A bare user name counts too, as it stands for a frame address. */
export function isValidEmail(text: string): boolean {
  return text.split('@').length <= 2 && EMAIL_REGEX.test(emailFormat(text));
}

export const nameFormat = (text: string) => text.trim().replace(/\s+/g, ' ');

/** Whether something found on the local network is a frame that waits for its owner. */
export const pairableFrame = ({ name, txt }: PairingService) =>
  name.startsWith('LumoraNSDServer') && txt?.isPaired === 'false';

/** @public */
export const isValidVideo = (type?: string) =>
  type !== undefined && ['video/mp4', 'video', 'video/quicktime'].includes(type);
