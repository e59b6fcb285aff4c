import { hasDarkGround } from './darkGround';

const inApp = (...names: string[]) => ({
  routes: [{ name: 'App', state: { routes: names.map(name => ({ name })) } }],
});

it.each([
  [['Photos', 'PlaylistContentViewer'], true],
  [['Photos', 'PlaylistContentViewer', 'ContentViewerDialog'], true],
  [['PlaylistContentViewer', 'Feedback'], false],
  [['PlaylistContentViewer', 'WebView'], false],
  [['Photos', 'Dialog'], false],
])('%j stand on a dark ground: %s', (names, isDark) => {
  expect(hasDarkGround(inApp(...names))).toBe(isDark);
});
