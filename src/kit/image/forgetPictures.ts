import { Image } from 'expo-image';

const ignoreFailure = () => undefined;

/** Empties the caches of what somebody's albums have shown. A browser keeps its own. */
export function forgetPictures() {
  Image.clearMemoryCache().catch(ignoreFailure);
  Image.clearDiskCache().catch(ignoreFailure);
}
