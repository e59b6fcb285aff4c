import type { ComponentProps } from 'react';
import { PlaylistContentThumbnail } from '@/components/contentList/PlaylistContentThumbnail';

type AlbumContentThumbnailProps = Omit<ComponentProps<typeof PlaylistContentThumbnail>, 'dragMode'>;

/** A cell of an album, whose pictures have no order to change; selection and likes know a picture by its `id`. */
export const AlbumContentThumbnail = (props: AlbumContentThumbnailProps) => (
  <PlaylistContentThumbnail {...props} />
);
