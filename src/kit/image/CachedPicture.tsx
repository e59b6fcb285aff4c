import { Image } from 'expo-image';
import type { CachedPictureProps } from './types';

/** The platform's image view with its cache. */
export function CachedPicture(props: CachedPictureProps) {
  const { source } = props;
  // What lies on the phone already would take its room twice.
  const isLocal = typeof source === 'object' && source?.uri?.startsWith('file:');
  return <Image {...props} {...(isLocal && { cachePolicy: 'none' })} />;
}
