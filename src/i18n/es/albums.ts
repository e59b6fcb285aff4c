import type { Translation } from '../textKeys';

export const albums: Translation['albums'] = {
  addNewAlbum: 'Añadir álbum',
  albumDeleted: 'Álbum borrado.',
  albumName: 'Nombre del álbum',
  albumNotFound: 'Álbum no encontrado',
  albums: 'Álbumes',
  cloudAlbum: 'Álbum en la nube',
  cloudAlbums: 'Álbumes en la nube',
  deleteAlbum: 'Borrar álbum',
  deleteConfirmText: '¿Está seguro de querer borrar el álbum "{{albumName}}"?',
  emptyAlbum: 'Álbum vacío',
  needCreateAlbum: 'Para organizar mejor sus fotos, necesita crear un álbum.',
  newAlbum: 'Nuevo álbum',
  noAlbums: 'No hay álbumes',
  orSelectAlbum: 'O seleccione un álbum',
  renameAlbum: 'Renombrar álbum',
  xAlbum: 'Álbum {{name}}',
  downloadAlbum: 'Descargar álbum',
  downloadConfirmText: '¿Estás segura de que te gustaría descargar este álbum?',
  prepareDownload: 'Preparar Descarga',
  downloadPreparing: 'Una vez que sus fotos estén listas, se enviará un enlace de descarga a {{email}}',
};
