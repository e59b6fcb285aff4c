/*
 * Holds the Italian wording for creating, renaming, deleting and downloading albums, in one flat
 * level of strings.
 */
import type { Translation } from '../textKeys';

/**
 * Three entries take a value, each under a different name: `albumName` for the delete question,
 * `name` for `xAlbum` and `email` for `downloadPreparing`. The names must match exactly, since an
 * unknown one leaves a gap: `xAlbum` with `name` "Roma" gives "Roma album", but without it only "
 * album".
 */
export const albums: Translation['albums'] = {
  addNewAlbum: 'Aggiungi nuovo album',
  albumDeleted: 'Album cancellato.',
  albumName: "Nome dell'album",
  albumNotFound: 'Album non trovato',
  albums: 'Album',
  cloudAlbum: 'Album cloud',
  cloudAlbums: 'Album cloud',
  deleteAlbum: 'Cancella album',
  deleteConfirmText: 'Sei sicuro/a di voler cancellare l\'album "{{albumName}}"?',
  emptyAlbum: 'Album vuoto',
  needCreateAlbum: 'Per organizzare al meglio le proprie foto, è necessario creare un album.',
  newAlbum: 'Nuovo album',
  noAlbums: 'Nessun album',
  orSelectAlbum: 'Oppure seleziona un album',
  renameAlbum: 'Rinomina album',
  xAlbum: '{{name}} album',
  downloadAlbum: "Scarica l'album",
  downloadConfirmText: 'Sei sicuro di voler scaricare questo album?',
  prepareDownload: 'Preparare il download',
  downloadPreparing:
    'Una volta che le foto saranno pronte, verrà inviato un collegamento per il download a {{email}}',
};
