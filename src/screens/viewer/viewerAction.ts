import type { ReactElement } from 'react';
import { afterClosing } from '@/components/dialogs/afterClosing';
import type { TextKey } from '@/i18n/i18n';
import type { Navigation } from '@/navigation/navigation';

/** A row of a viewer's more sheet. */
export interface ViewerAction {
  testID?: string;
  tl: TextKey;
  textColor?: 'red' | 'gray';
  disabled?: boolean;
  onPress: () => void;
}

/** How long a further press on the same row is dropped. */
export const openingGuard = { wait: 800, restarts: true };

export const captionLabel = (caption: string | undefined): TextKey =>
  caption ? 'contents.editCaption' : 'contents.addCaption';

/** Each action runs once the sheet has closed, so that what it opens lies over the viewer. */
export function openViewerSheet(
  navigation: Navigation,
  actions: readonly (ViewerAction | false | undefined)[],
  contentComponent?: ReactElement,
) {
  const buttons = actions.flatMap(action =>
    action ? { ...action, onPress: afterClosing(action.onPress) } : [],
  );
  navigation.navigate('ContentViewerBottomSheet', { contentComponent, buttons });
}
