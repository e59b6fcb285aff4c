/*
 * Holds the French wording for shared frames: invitations, membership limits, leaving a frame and
 * what its administrator may do. It is pure data in a single flat level, so each entry is read as
 * `sharedFrame.` plus its key.
 */
import type { Translation } from '../textKeys';

/**
 * `ownedBy` and `maximumLimitOfMembersPlusOwner` need the options `owner` and `limit`; a missing
 * one is filled with an empty string instead of raising an error. `limit` does not choose a
 * plural, as only `count` does that. `invitedYouToJoin` starts with its verb, so the inviter's
 * name has to stand before it, and the lower-case `accessFrameSettings` reads as a continuation of
 * a line ending in a colon, such as `adminOfThisFrameCan`.
 */
export const sharedFrame: Translation['sharedFrame'] = {
  unableToJoinFrameDescription: 'Cette personne a atteint sa limite de cadres.',
  unableToJoinFrame: 'Impossible de rejoindre le cadre',
  createPlaylistFirst:
    "Vous n'avez pas encore d'album. Créez-en un d'abord, puis vous pourrez ajouter des photos à ce cadre.",
  frameInvitation: 'Invitation au cadre',
  invitedYouToJoin: 'vous a invité à rejoindre le cadre',
  leaveFrame: 'Quitter le cadre',
  maxLimitFrames2ndDescription: 'Vous pouvez supprimer un cadre dans "Frame Settings".',
  ownedBy: 'Appartenant à {{owner}}',
  firstFrame: 'Première image',
  maximumLimitOfMembersPlusOwner: 'Vous avez atteint la limite maximale de {{limit}} membres.',
  yourContentWillBeUnassigned:
    'Vos contenus seront également désaffectés de ce cadre lorsque vous le quitterez.',
  adminOfThisFrameCan: "L'administrateur de ce cadre peut :",
  accessFrameSettings: 'accéder aux paramètres du cadre',
  addAsPlaylistMember: 'Ajouter à l’album',
};
