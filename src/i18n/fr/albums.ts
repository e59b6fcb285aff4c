/*
 * Supplies the French texts for creating, renaming, deleting and downloading albums, as plain data
 * checked against the albums part of Translation.
 */
import type { Translation } from '../textKeys';

/**
 * Whoever shows a text must fill its double-brace token: xAlbum with name Paris reads "Album
 * Paris". deleteConfirmText already puts quotes around albumName, so pass the bare name. Its
 * apostrophe is escaped because an unescaped one would end the string.
 */
export const albums: Translation['albums'] = {
  addNewAlbum: 'Ajouter un album',
  albumDeleted: 'Album supprimé.',
  albumName: "Nom de l'album",
  albumNotFound: 'Album introuvable',
  albums: 'Albums',
  cloudAlbum: 'Album sur le cloud',
  cloudAlbums: 'Albums sur le cloud',
  deleteAlbum: "Supprimer l'album",
  deleteConfirmText: 'Êtes-vous sûr de vouloir supprimer l\'album "{{albumName}}" ?',
  emptyAlbum: 'Album vide',
  needCreateAlbum: 'Pour mieux organiser vos photos, vous devez créer un album.',
  newAlbum: 'Nouvel album',
  noAlbums: 'Aucun album',
  orSelectAlbum: 'Ou sélectionnez un album',
  renameAlbum: "Renommer l'album",
  xAlbum: 'Album {{name}}',
  downloadAlbum: "Télécharger l'album",
  downloadConfirmText: 'Êtes-vous sûr de vouloir télécharger cet album ?',
  prepareDownload: 'Préparer le téléchargement',
  downloadPreparing: 'Une fois vos photos prêtes, un lien de téléchargement sera envoyé à {{email}}',
};
