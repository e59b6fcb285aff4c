import type { Translation } from '../textKeys';

export const events: Translation['events'] = {
  eventPlaylist: 'Evento',
  statusClosed: 'Evento cerrado',
  statusEndDisplay: 'Termina: {{date}}',
  statusOngoing: 'Evento abierto',
  statusOpenDisplay: 'Empieza: {{date}}',
  statusPending: 'Próximo evento',
  confirmBodyOpenEvent: '¿Quiere abrir ahora el álbum «{{title}}» a los invitados?',
  editCoverDetails: 'Editar la portada',
  editDetails: 'Editar el evento',
  eventClose: 'Cerrar el evento',
  eventDelete: 'Eliminar el evento',
  eventOpen: 'Abrir el evento',
  qrCodePassword: 'Código QR y contraseña',
  toastClosed: 'El evento está cerrado',
  toastOpen: 'El evento está abierto',
};
