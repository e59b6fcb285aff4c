import type { Translation } from '../textKeys';

export const albums: Translation['albums'] = {
  albums: 'Álbumes',
  cloudAlbum: 'Álbum en la nube',
  deleteConfirmText: '¿Está seguro de querer borrar el álbum "{{albumName}}"?',
  needCreateAlbum: 'Para organizar mejor sus fotos, necesita crear un álbum.',
  newAlbum: 'Nuevo álbum',
  xAlbum: 'Álbum {{name}}',
  downloadConfirmText: '¿Estás segura de que te gustaría descargar este álbum?',
  prepareDownload: 'Preparar Descarga',
  downloadPreparing: 'Una vez que sus fotos estén listas, se enviará un enlace de descarga a {{email}}',
  albumDeleted: 'Álbum eliminado.',
  albumName: 'Nombre del álbum',
  albumNotFound: 'Álbum no encontrado',
  deleteAlbum: 'Eliminar álbum',
  renameAlbum: 'Cambiar nombre del álbum',
};
