import type { StyleProp, ViewStyle } from 'react-native';
import type { ContentCard } from '@/core/records/notificationRecords';

export interface CardProps {
  data?: ContentCard | undefined;
  /** False hides the close button whatever the card asks for. */
  closeEnabled?: boolean;
  /** Laid over the size of a banner; the wide cards keep theirs. */
  style?: StyleProp<ViewStyle>;
}
