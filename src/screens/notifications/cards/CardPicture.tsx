import type { StyleProp, ViewStyle } from 'react-native';
import { Image } from '@/components/image/Image';
import { isWebAddress } from '@/platform/links/webAddress';

interface CardPictureProps {
  address: string | undefined;
  style: StyleProp<ViewStyle>;
}

export const hasPicture = (address: string | undefined) => !!address && isWebAddress(address);

/** Fills its box; a card without a picture has no box for it. */
export function CardPicture({ address, style }: CardPictureProps) {
  return hasPicture(address) && <Image source={{ uri: address }} style={style} />;
}
