import type { Translation } from '../textKeys';

export const albums: Translation['albums'] = {
  albums: 'Alben',
  cloudAlbum: 'Cloud-Album',
  deleteAlbum: 'Album löschen',
  deleteConfirmText: 'Möchten Sie das Album „{{albumName}}“ wirklich löschen?',
  needCreateAlbum: 'Um Ihre Fotos besser zu organisieren,\nmüssen Sie ein Album erstellen.',
  newAlbum: 'Neues Album',
  xAlbum: 'Album {{name}}',
  downloadConfirmText: 'Möchten Sie dieses Album wirklich herunterladen?',
  prepareDownload: 'Download vorbereiten',
  downloadPreparing: 'Sobald Ihre Fotos fertig sind, wird ein Download-Link an {{email}} gesendet.',
  albumDeleted: 'Album gelöscht.',
  albumName: 'Albumname',
  albumNotFound: 'Album nicht gefunden',
  renameAlbum: 'Album umbenennen',
};
