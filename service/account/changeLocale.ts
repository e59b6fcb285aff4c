import { notify } from '../notifications/notify';
import type { Person } from '../world/records';
import type { World } from '../world/world';

/** The person's other devices follow a new language and say so. */
export function changeLocale(world: World, person: Person, locale: string, exceptKey?: string) {
  if (locale === person.locale) return;
  person.locale = locale;
  const notice = { title: 'Settings', body: 'Your language was changed', event: 'zyrUserSettingsUpdate' };
  notify(world, person, notice, { exceptKey });
}
