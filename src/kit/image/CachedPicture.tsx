import { Image } from 'expo-image';
import type { CachedPictureProps } from './types';

/** The platform's image view with its cache. */
export function CachedPicture(props: CachedPictureProps) {
  return <Image {...props} />;
}
