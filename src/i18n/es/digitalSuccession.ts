import type { Translation } from '../textKeys';

export const digitalSuccession: Translation['digitalSuccession'] = {
  appointBenefeciary:
    'Nombra un beneficiario y transfiérele el contenido de tu cuenta Lumora cuando lo solicite',
  addBeneficiary: 'Añadir beneficiario',
  howtoRequest: 'Descubra cómo enviar una solicitud de transferencia Ayuda',
  add: 'Añadir',
  beneficiary: 'beneficiario',
  addBeneficiaryText:
    'Tu beneficiario podrá descargar todo el contenido de tu cuenta Lumora. Indique al menos un (1) beneficiario.',
  listBeneficiaryText:
    'Tu(s) beneficiario(s) puede(n) enviar una solicitud para transferir el contenido de tu cuenta Lumora a su cuenta.',
  withdrawPlan: 'Plan de Retirada',
  digitalSuccession: 'Legado digital',
  modalDescription: 'Decida quién cuidará de sus fotos y vídeos en el futuro.',
  allSet: '¡Ya está todo listo!',
  dialogueDesc: 'Su beneficiario recibirá los detalles por correo electrónico',
  removeConfirmation: 'El beneficiario(s) será(n) eliminado(s) de su cuenta.',
  deactivationNotice:
    'Lumora transferirá el contenido de tu cuenta al siguiente beneficiario y desactivará tu cuenta en {{date}}.',
  deactivationAlertText: 'La cuenta se desactivará el {{date}}',
  readySoon: 'Disponible en breve',
  checkLater: 'Vuelva a consultarlo más tarde.',
};
