import type { StyleProp, ViewStyle } from 'react-native';
import { Image } from '@/components/image/Image';
import { isWebUrl } from '@/platform/links/webUrl';

interface CardPictureProps {
  url: string | undefined;
  style: StyleProp<ViewStyle>;
}

export const hasPicture = (url: string | undefined) => !!url && isWebUrl(url);

/** Fills its box; a card without a picture has no box for it. */
export function CardPicture({ url, style }: CardPictureProps) {
  return hasPicture(url) && <Image source={{ uri: url }} style={style} />;
}
