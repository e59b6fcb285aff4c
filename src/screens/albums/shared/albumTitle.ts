import type { Album } from '@/core/records/albumRecords';
import type { Translate } from '@/i18n/i18n';

type Named = Partial<Pick<Album, 'name' | 'type'>>;

export const isUploadsAlbum = ({ name, type }: Named) => type === 'Email' && name === 'My Uploads';

/** The service names the album of the user's own uploads in English. */
export const albumTitle = (t: Translate, album: Named) =>
  isUploadsAlbum(album) ? t('common.myUploads') : (album.name ?? '');
