/*
 * Supplies the German wording for naming, creating, deleting and downloading albums, as a plain
 * object that german.ts places in the full translation.
 */
import type { Translation } from '../textKeys';

/**
 * Slot names differ from text to text: deleteConfirmText is filled through albumName, xAlbum
 * through name and downloadPreparing through email. With name set to Rom, xAlbum reads "Album
 * Rom". The \n in needCreateAlbum splits its sentence over two lines.
 */
export const albums: Translation['albums'] = {
  addNewAlbum: 'Neues Album hinzufügen',
  albumDeleted: 'Album gelöscht.',
  albumName: 'Albumname',
  albumNotFound: 'Album nicht gefunden',
  albums: 'Alben',
  cloudAlbum: 'Cloud-Album',
  cloudAlbums: 'Cloud-Alben',
  deleteAlbum: 'Album löschen',
  deleteConfirmText: 'Möchten Sie das Album „{{albumName}}“ wirklich löschen?',
  emptyAlbum: 'Leeres Album',
  needCreateAlbum: 'Um Ihre Fotos besser zu organisieren,\nmüssen Sie ein Album erstellen.',
  newAlbum: 'Neues Album',
  noAlbums: 'Keine Alben',
  orSelectAlbum: 'Oder ein Album auswählen',
  renameAlbum: 'Album umbenennen',
  xAlbum: 'Album {{name}}',
  downloadAlbum: 'Album herunterladen',
  downloadConfirmText: 'Möchten Sie dieses Album wirklich herunterladen?',
  prepareDownload: 'Download vorbereiten',
  downloadPreparing: 'Sobald Ihre Fotos fertig sind, wird ein Download-Link an {{email}} gesendet.',
};
