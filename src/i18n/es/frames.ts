import type { Translation } from '../textKeys';

export const frames: Translation['frames'] = {
  removeInvitation: 'Retirar la invitación',
  declineInvitationMessage: 'Si la rechazas, no podrás compartir fotos en este marco.',
  declineInvitation: '¿Rechazar la invitación?',
  addFrame: 'Añadir marco',
  alreadyHaveFrame: '¿Ya tiene un marco de Lumora?',
  areYouSureYouWantToUnpairThisFrame:
    '¿Estás seguro de que quieres eliminar este marco <0>{{frameName}}</0>?',
  assignToFrame: 'Asignado al marco',
  buyAFrame: 'Compre un marco de Lumora',
  connectingToLumora: 'Conectando a Lumora',
  currentWiFiSSIDCaption: 'Wifi actual',
  disconnectedFrameText:
    'Su marco no está conectado en este momento. Intente enchufarlo o conectarlo a la red wifi. ',
  enterSerialNumber: 'Introducir número de serie',
  frameOwner: 'Frame Owner',
  frameAdmin: 'Frame Admin',
  frameMember: 'Frame Member',
  frameSettings: 'Configuración del marco',
  nFramesDetected: '{{nframes}} marcos detectados',
  newInvitation: 'Nueva invitación de marco',
  noFrameAssigned: 'No hay marcos asignados',
  noFrameFoundDescription:
    'Su marco y el teléfono móvil deben estar en la misma red inalámbrica para que la detección automática funcione.',
  noFramesFound: 'No se han encontrado marcos',
  onNFrame: {
    one: 'En 1 marco',
    other: 'En {{count}} marcos',
  },
  Pair: 'Emparejar',
  removeFrameTitle: '¿Eliminar marco?',
  searchAgain: 'Buscar de nuevo',
  searchingforFrame: 'Buscando el marco ...',
  serialNumber: 'Número de serie: {{count}}',
  stayHere: 'Quédese aquí',
  userPairFrame: 'Marco de {{userFirstName}}',
  wizardNotNow: 'Ahora no',
  wizardTryIt: 'Pruébalo',
  frameNoLongerExists: 'Este marco ya no existe',
  pleasePairFrameToReceivePhotosDirectlyToFrame: 'Vincula un marco para recibir fotos directamente en él.',
  frameContents: 'Contenido del marco',
};
