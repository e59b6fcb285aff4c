/*
 * Supplies the documents that the application reads: a service message, general messages in
 * several languages and the test switches. The service message and the extra switches are kept in
 * the world's store and can change while it runs, whereas the other two are put together on each
 * call.
 */
import type { Person } from '../world/records';
import type { World } from '../world/world';

interface PublishedDocuments {
  serviceMessage: Record<string, unknown>;
  /** Switches that hold for everybody, whatever country they live in. */
  switches: Record<string, unknown>;
}

/**
 * Builds new objects on each call, because the desk routes change them in place; a shared constant
 * would carry the changes of one world into another.
 */
export const documents = (_world: World): PublishedDocuments => ({
  // Without a title nothing is shown.
  serviceMessage: { severity: 'resolved', title: '', message: '', learnMore: false, expire: null },
  switches: {},
});

export const SWITCHES = [
  'fo_mobile_onboarding',
  'nfo_mobile_onboarding',
  'nfo_invited_mobile_onboarding',
  'account_deletion',
  'spanish_support',
  'zyrcast_support',
  'zyrcast_video_support',
  'zyrevent_support',
  'force_update_enabled',
  'print_categories_order',
  'content_first',
];

/** People in Germany see the application with every test switch turned the other way. */
export function testSwitches(world: World, person: Person | undefined): Record<string, unknown> {
  // Somebody unknown has no country and gets 1, like everybody outside Germany.
  const value = person?.country === 'Germany' ? 0 : 1;
  // Later entries win, so the stored switches override the computed ones. In Germany
  // account_deletion is 0 and print_store_name is 2; once the desk has stored account_deletion as
  // 1, it is 1 there too.
  return {
    ...Object.fromEntries(SWITCHES.map(name => [name, value])),
    print_store_name: value ? 1 : 2,
    ...world.store(documents).switches,
  };
}

const giftPrints: Record<string, { title: string; message: string }> = {
  en: {
    title: 'Photo gifts for everyone',
    message: 'Order by December 12 for delivery before the holidays.',
  },
  de: { title: 'Fotogeschenke für alle', message: 'Bis 12. Dezember bestellt, rechtzeitig zum Fest da.' },
  es: { title: 'Regalos con fotos', message: 'Pide antes del 12 de diciembre para recibirlo en Navidad.' },
  fr: { title: 'Des cadeaux photo pour tous', message: 'Commandez avant le 12 décembre pour les fêtes.' },
  it: { title: 'Regali con le tue foto', message: 'Ordina entro il 12 dicembre per riceverli a Natale.' },
  ja: { title: '写真のギフト', message: '12月12日までのご注文で年内にお届けします。' },
};

/**
 * A language without a text of its own falls back to English: nl gives the same banner as en.
 */
export const generalMessages = (language: string) => ({
  'printed-gift-store-banner': {
    severity: 'warning',
    expire: null,
    ...(giftPrints[language] ?? giftPrints.en),
  },
});
