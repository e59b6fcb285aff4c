import type { Translation } from '../textKeys';

export const albums: Translation['albums'] = {
  albums: 'Albums',
  cloudAlbum: 'Album sur le cloud',
  deleteAlbum: "Supprimer l'album",
  deleteConfirmText: 'Êtes-vous sûr de vouloir supprimer l\'album "{{albumName}}" ?',
  needCreateAlbum: 'Pour mieux organiser vos photos, vous devez créer un album.',
  newAlbum: 'Nouvel album',
  xAlbum: 'Album {{name}}',
  downloadAlbum: "Télécharger l'album",
  downloadConfirmText: 'Êtes-vous sûr de vouloir télécharger cet album ?',
  downloadPreparing: 'Une fois vos photos prêtes, un lien de téléchargement sera envoyé à {{email}}',
  albumDeleted: 'Album supprimé.',
  albumName: "Nom de l'album",
  albumNotFound: 'Album introuvable',
  renameAlbum: "Renommer l'album",
};
