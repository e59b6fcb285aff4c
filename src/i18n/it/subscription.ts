/*
 * Gives the Italian texts about membership, full storage and the maximum number of frames.
 */
import type { Translation } from '../textKeys';

/**
 * The two storage texts differ in scope: storageFullPlus concerns new content in general,
 * videoStorageFullPlus only further videos. The subscriber dialog names no number, so it holds for
 * whatever frame limit applies.
 */
export const subscription: Translation['subscription'] = {
  membership: 'Iscrizione',
  storageFullPlus: 'Per caricare nuovi contenuti, è necessario prima liberare spazio in memoria.',
  videoStorageFullPlus: "Per caricare più video, libera un po' di spazio di archiviazione.",
  freeTrialFeature: {
    dailyTipsToGetMore: 'Suggerimenti quotidiani per ottenere di più dal tuo Lumora Plus',
  },
  tryItNow: 'Prova ora',
  maxFrameDialog: {
    subscriber: {
      title: 'Gestisci le cornici',
      description:
        "Hai raggiunto il numero massimo di cornici. Per aggiungerne un'altra, rimuovine prima una nelle impostazioni della cornice.",
    },
  },
};
