/*
 * Fills the general dialogs, sheets and web views. Texts are given as keys, while web pages come
 * from the service's own origin.
 */
import type { RouteSamples, Seeded } from './seeded';

const question = () =>
  ({ titleTl: 'common.help', descriptionTl: 'common.errorOccured', buttons: [{ tl: 'common.ok' }] }) as const;

const webPage = ({ origin }: Seeded) => ({ webViewUrl: `${origin}/pages/en/terms.html` });

export const commonRoutes: RouteSamples = {
  AlertDialog: () => ({ titleTl: 'common.help', descriptionTl: 'common.errorOccured' }),
  BottomSheet: question,
  ContentViewerBottomSheet: question,
  ContentViewerDialog: question,
  Dialog: question,
  // An empty playlist leaves pictureId undefined here, whereas an unknown playlist name throws.
  ExifDetailsDialog: ({ playlist }) => ({ pictureId: playlist('Living Room').items[0]?.pictureId }),
  OnClickDialog: () => ({ tl: 'common.errorOccured' }),
  WebView: webPage,
  WebViewTOS: webPage,
};
