/*
 * Draws the thumbnail of one item in that item's own orientation, passing size, style and the
 * error callback straight on to the image.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Image } from '@/components/image/Image';
import type { CensoredContent } from '@/core/records/eventRecords';

interface GuestPictureProps {
  item: CensoredContent;
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
  onError?: () => void;
}

export const GuestPicture = ({ item, ...picture }: GuestPictureProps) => (
  <Image source={{ uri: item.thumbnailUrl }} orientation={item.orientation} {...picture} />
);
