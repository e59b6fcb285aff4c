import type { Translation } from '../textKeys';

export const subscription: Translation['subscription'] = {
  storageFullPlus: 'Geben Sie bitte zusätzlichen Speicherplatz frei, um neue Inhalte hochzuladen.',
  videoStorageFullPlus:
    'Damit Sie weitere Videos hochladen können, müssen Sie zunächst etwas Speicherplatz freigeben.',
  tryItNow: 'Jetzt testen',
  membership: 'Mitgliedschaft',
};
