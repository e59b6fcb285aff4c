/*
 * Holds the Italian wording for frames shared by several people: inviting and joining, appointing
 * or removing admins, leaving or removing a frame, and the messages for a reached limit. The
 * entries are plain strings looked up by key, with no logic of their own. Frame names, owners,
 * account names and member limits are left as double-brace placeholders, so a translation may move
 * them within a sentence but has to keep their spelling.
 */
import type { Translation } from '../textKeys';

/**
 * The member limit arrives as a placeholder, while the limit of 10 frames is written into
 * maxLimitFrames1stDescription, so a change to that number means editing this text. With limit 5,
 * maximumLimitOfMembersPlusOwner reads "Hai raggiunto il limite massimo di 5 membri."; the Admin
 * variant also tells the reader to ask the owner to free some slots. The three numbered
 * appointAsAdmin descriptions carry their own leading dash because they read as a list below
 * appointAsAdminTitleModal.
 */
export const sharedFrame: Translation['sharedFrame'] = {
  adminRemoved: 'Admin rimosso',
  addAsPlaylistMember: 'Aggiungi alla album',
  adminAppointed: 'Admin nominato',
  appointAsAdmin: 'Nomina come Admin',
  appointAsAdminTitleModal: 'Admin di questa cornice può:',
  appointAsAdmin1stDescription: '- Visualizzare tutti i contenuti assegnati',
  appointAsAdmin2ndDescription: '- Gestire i membri del frame',
  appointAsAdmin3rdDescription: '- Accedere alle impostazioni della cornice',
  areYouSureRemoveFrame: 'Sei sicuro di voler rimuovere {{frameName}}?',
  createPlaylistFirst:
    'Non hai ancora un album. Creane prima uno, poi potrai aggiungere foto a questa cornice.',
  frameInvitation: 'Invito al frame',
  frameMembers: 'Membri del telaio',
  frameRemoved: 'Telaio rimosso',
  invitedYouToJoin: 'ti ha invitato a partecipare al frame',
  leave: 'Lascia',
  leaveFrame: 'Lascia il frame',
  maxLimitFrames1stDescription:
    'Hai raggiunto il limite di 10 cornici. Per aggiungere un nuovo frame, devi prima rimuoverne uno.',
  maxLimitFrames2ndDescription: "Puoi rimuovere un fotogramma in 'Impostazioni fotogrammi'.",
  ownedBy: 'Di proprietà di {{owner}}',
  removeAdmin: 'Rimuovi Admin',
  removedTheFrame: '{{accountName}} ha rimosso il frame',
  myPlaylist: 'Le mie album',
  newFrame: 'Nuova cornice',
  firstFrame: 'Primo fotogramma',
  maximumLimitOfMembersPlusOwner: 'Hai raggiunto il limite massimo di {{limit}} membri.',
  maximumLimitOfMembersPlusAdmin:
    'Questa cornice ha raggiunto il limite massimo di {{limit}} membri. Per aggiungere altri membri, per favore chiedi al proprietario del frame di liberare alcuni slot.',
  membersCanAssignMemories: 'I membri possono assegnare ricordi alla vostra cornice.',
  removed: 'Rimosso',
  unableToJoin: 'Impossibile unire',
  unableToJoinFrame: 'Impossibile unirsi al frame',
  unableToJoinFrameDescription: 'Questa persona ha raggiunto il suo limite di frame.',
  updateSoftware2ndDescriptionRemote:
    'Vai su Impostazioni -> Aggiornamento software sulla tua cornice per aggiornare il software.',
  updateSoftware2ndDescriptionTouch:
    'Vai su Impostazioni -> Generale - Aggiornamento software sulla tua cornice per aggiornare il software.',
  viewAllAssignedContents: 'Visualizza tutti i contenuti assegnati',
  viewOnly: 'Visualizza solo',
  viewersOfThisFrameInfo:
    'La album che hai assegnato al frame condiviso sarà visibile al proprietario del frame e agli admin.',
  adminOfThisFrameCan: "L'amministratore di questa cornice può:",
  manageFrameMembers: 'gestire i membri della cornice',
  accessFrameSettings: 'accedere alle impostazioni della cornice',
};
