import type { Translation } from '../textKeys';

export const subscription: Translation['subscription'] = {
  membership: 'Mitgliedschaft',
  storageFullPlus: 'Geben Sie bitte zusätzlichen Speicherplatz frei, um neue Inhalte hochzuladen.',
  videoStorageFullPlus:
    'Damit Sie weitere Videos hochladen können, müssen Sie zunächst etwas Speicherplatz freigeben.',
  freeTrialFeature: {
    dailyTipsToGetMore: 'Tägliche Tipps, mit denen Sie mehr aus Lumora Plus herausholen',
  },
  tryItNow: 'Jetzt testen',
  maxFrameDialog: {
    subscriber: {
      title: 'Rahmen verwalten',
      description:
        'Sie haben die Höchstzahl an Rahmen erreicht. Um einen neuen hinzuzufügen, entfernen Sie bitte zuerst einen in den Rahmen-Einstellungen.',
    },
  },
};
