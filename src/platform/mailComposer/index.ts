import { links } from '@/platform/links';
import type { MailComposer } from './types';

export const mailComposer: MailComposer = {
  compose({ to, subject, body }) {
    const fields = Object.entries({ subject, body })
      .filter(([, value]) => value)
      .map(([name, value]) => `${name}=${encodeURIComponent(value ?? '')}`);
    const url = `mailto:${to.map(encodeURIComponent).join(',')}`;
    return links.open(fields.length ? `${url}?${fields.join('&')}` : url);
  },
};
