import type { MailComposer } from './types';

export const mailComposer = {} as MailComposer;
