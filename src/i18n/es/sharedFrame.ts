/*
 * Supplies the Spanish texts for sharing a frame: invitations, members and admins, leaving, and
 * the limits that stop someone from joining.
 */
import type { Translation } from '../textKeys';

/**
 * The two member limit messages differ in who can act: the Admin variant tells the reader to ask
 * the frame's owner to free places, the Owner variant just states the limit. Texts in lower case,
 * such as accessFrameSettings, continue a sentence begun elsewhere, here by adminOfThisFrameCan,
 * so keep them without a capital.
 */
export const sharedFrame: Translation['sharedFrame'] = {
  unableToJoinFrameDescription: 'Esta persona ha alcanzado su límite de marcos.',
  unableToJoinFrame: 'No se puede unir al marco',
  adminRemoved: 'Admin eliminado',
  appointAsAdmin: 'Nombrar como Admin',
  createPlaylistFirst:
    'Todavía no tiene ningún álbum. Cree uno primero y después podrá añadir fotos a este marco.',
  frameInvitation: 'Invitación al marco',
  invitedYouToJoin: 'te ha invitado a unirte al marco',
  leave: 'Deje',
  leaveFrame: 'Abandonar marco',
  ownedBy: 'Propiedad de {{owner}}',
  removeAdmin: 'Eliminar Admin',
  firstFrame: 'Primer fotograma',
  maximumLimitOfMembersPlusOwner: 'Has alcanzado el límite máximo de {{limit}} miembros.',
  maximumLimitOfMembersPlusAdmin:
    'Este marco ha alcanzado el límite máximo de {{limit}} miembros. Para añadir más miembros, pide al propietario del marco que libere algunas plazas.',
  updateSoftware2ndDescriptionTouch:
    'Vaya a Ajustes -> General - Actualización de software en su marco para actualizar el software.',
  yourContentWillBeUnassigned: 'Sus contenidos también se desasignarán de este marco cuando lo abandone.',
  memberRemoved: 'Miembro eliminado',
  adminOfThisFrameCan: 'El administrador de este marco puede',
  accessFrameSettings: 'acceder a la configuración del marco',
  addAsPlaylistMember: 'Añadir al álbum',
};
