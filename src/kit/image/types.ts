import type { Image, ImageProps, ImageSource } from 'expo-image';

export interface CachedPictureProps extends Omit<ImageProps, 'source' | 'ref'> {
  source?: ImageSource | number | null;
  ref?: React.Ref<Image>;
}
