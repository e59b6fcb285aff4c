/*
 * Supplies the German wording for finding, pairing, assigning and removing photo frames, including
 * the states where a frame is offline, missing or not found. german.ts places the object in the
 * full translation.
 */
import type { Translation } from '../textKeys';

/**
 * The <0> pair in areYouSureYouWantToUnpairThisFrame marks the frame name for separate styling, so
 * both tags must stay around the slot. "Rahmen" is the same in singular and plural, which lets
 * nFramesDetected manage with one string: nframes 1 or 3 gives "1 Rahmen erkannt" or "3 Rahmen
 * erkannt". serialNumber takes the serial number through a slot named count. disconnectedFrameText
 * ends in a space so more text can follow it.
 */
export const frames: Translation['frames'] = {
  addFrame: 'Rahmen hinzufügen',
  alreadyHaveFrame: 'Haben Sie bereits einen Lumora-Rahmen?',
  areYouSureYouWantToUnpairThisFrame:
    'Sind Sie sicher, dass Sie diesen Rahmen <0>{{frameName}}</0> entfernen möchten?',
  assignToFrame: 'Dem Rahmen zuordnen',
  buyAFrame: 'Einen Lumora Fotorahmen kaufen',
  connectingToLumora: 'Verbindung mit Lumora wird hergestellt',
  disconnectedFrameText: 'Ihr Rahmen ist derzeit nicht verbunden. ',
  enterSerialNumber: 'Seriennummer eingeben',
  frameOwner: 'Frame Owner',
  frameAdmin: 'Frame Admin',
  frameMember: 'Frame Member',
  frameSettings: 'Rahmen-Einstellungen',
  nFramesDetected: '{{nframes}} Rahmen erkannt',
  newInvitation: 'Neue Frame-Einladung',
  noFrameAssigned: 'Kein Rahmen zugewiesen',
  noFramesFound: 'Keine Rahmen gefunden',
  onNFrame: {
    one: 'Auf 1 Rahmen',
    other: 'Auf {{count}} Rahmen',
  },
  Pair: 'Koppeln',
  pairingModelName: '{{modelName}} verbinden…',
  pairMyFrame: 'Meine Rahmen verbinden',
  pairNewFrame: 'Neuen Fotorahmen verbinden',
  pleaseConnectToSameWiFi:
    'Achten Sie bitte darauf, dass Ihr Rahmen und Ihr Handy mit dem gleichen WiFi-Netzwerk verbunden sind.',
  removeFrameTitle: 'Rahmen entfernen?',
  searchAgain: 'Erneut suchen',
  serialNumber: 'Ordnungsnummer: {{count}}',
  stayHere: 'Hier bleiben',
  userPairFrame: 'Frame von {{userFirstName}}',
  wizardNotNow: 'Jetzt nicht',
  wizardTryIt: 'Ausprobieren',
  offline: 'Offline',
  frameNoLongerExists: 'Diesen Rahmen gibt es nicht mehr',
  pleasePairFrameToReceivePhotosDirectlyToFrame:
    'Verbinden Sie einen Rahmen, um Fotos direkt darauf zu empfangen.',
  frameContents: 'Inhalte des Rahmens',
};
