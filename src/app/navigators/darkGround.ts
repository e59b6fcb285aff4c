import type { NavigationState, PartialState } from '@react-navigation/native';
import type { RouteName } from '@/navigation/routeParams';
import { overlayRoutes } from '@/navigation/routeTable';

type State = NavigationState | PartialState<NavigationState>;

const darkPages: ReadonlySet<string> = new Set<RouteName>([
  'Onboarding',
  'PlaylistContentViewer',
  'EmailSenderContentViewer',
  'EmailRequestsContent',
  'EmailRequestsContentActivity',
  'FramePlaylistContentViewer',
  'AlbumContentViewer',
  'AddOrUpdateCaption',
  'ActivityFeedContentViewer',
  'ActivityMediaViewer',
  'RemoteAssetViewer',
  'UploadPreview',
  'SelectedContentPreview',
]);

/** The other overlays cover the whole page. */
const dialogs = new Set(
  overlayRoutes.map(({ name }): string => name).filter(name => /(Dialog|Sheet|Loader)$/.test(name)),
);

/** Whether the system bars stand on a dark ground: that of the page, which stays visible behind a dialog. */
export function hasDarkGround({ routes, index = routes.length - 1 }: State): boolean {
  const page = routes.slice(0, index + 1).findLast(({ name }) => !dialogs.has(name));
  if (!page) return false;
  return page.state ? hasDarkGround(page.state) : darkPages.has(page.name);
}
