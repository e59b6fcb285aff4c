import type { Translation } from '../textKeys';

export const friends: Translation['friends'] = {
  addFriend: 'Añadir amigo',
  asFriendsText:
    'Como amigos, es posible enviarse fotos de unos a otros. Las fotos recibidas de los amigos se pueden asignar fácilmente a su marco de Lumora.',
  deletedFriendIngoing: '{{friend}} ha dejado de ser su amigo.',
  errorMaxInvite: 'No puede enviar más solicitudes de amistad; máximo de: 30',
  errorNonFrameOwnerRequest:
    'Las solicitudes de amistad solo pueden enviarse a propietarios de marcos de Lumora',
  errorReachedLimit: 'Ha alcanzado el número máximo de amigos.',
  Friends: 'Amigos',
  inviteFriend: 'Invitar a un amigo',
  newFriend: 'Nuevo amigo',
  lumoraFriend: 'Amigo de Lumora',
  orStoreInAlbum: 'O guardar solo en el álbum del amigo',
  pendingFriend: 'Pendiente',
  playlistInvited: {
    one: 'Le ha invitado a 1 álbum',
    other: 'Le ha invitado a {{count}} álbumes',
  },
  receivedNPhotosShortened: {
    one: 'Recibiste un artículo.',
    other: 'Recibiste {{count}} artículos.',
  },
  rejectFriendInviteConfirm:
    '¿Estás seguro de que quieres rechazar la solicitud de amistad de <0>{{requesterName}}</0>?',
  removeFriendConfirm: '¿Estás seguro de que quieres eliminar a <0>{{requesterName}}</0> como amigo?',
  selectFriends: 'Selecciona amigos',
  sentFriendRequestIngoing: '{{friend}} le ha enviado una solicitud de amistad.',
  sentNPhotosShortened: {
    one: 'Enviaste un artículo.',
    other: 'Envió {{count}} artículos.',
  },
  sharePlaylistInvite: 'Compartido con amigo(s) de Lumora.',
  errorAlreadySent: 'Ya ha enviado una solicitud',
};
