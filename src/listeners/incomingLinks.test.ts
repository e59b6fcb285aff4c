/**
 * Drives the link handling with mocks of the platform's links, the navigation and the clock, and
 * compares the routes that were opened. The module keeps pending and followed links in its own
 * variables, so each test loads a fresh copy. A test starts to follow links, lets the promise for
 * the first one settle, sends more by hand, and signs out by calling the function it was given.
 */
const mockLinks = { initialLink: jest.fn(), subscribe: jest.fn() };
const mockDispatch = jest.fn();
jest.mock('@/platform/buildConfig', () => ({
  buildValue: (key: string) => (key === 'APP_DEEPLINK_SCHEME' ? 'lumora' : undefined),
}));
/**
 * Not set back between tests; the link handling only compares two readings of it.
 */
let mockNow = 0;
jest.mock('@/core/steadyNow', () => ({ steadyNow: () => mockNow }));
jest.mock('@/platform/links', () => ({ links: mockLinks }));
jest.mock('@/navigation/navigation', () => ({
  navigationRef: { isReady: () => true, getRootState: () => undefined, dispatch: mockDispatch },
  isRouteOpen: () => false,
}));

const listeners = new Set<(link: string) => void>();
const receive = (link: string) => {
  for (const listener of listeners) listener(link);
};
/** The innermost routes that were opened, in order. */
const opened = () =>
  mockDispatch.mock.calls.map(([action]) => {
    let step = (action as { payload: { params?: { screen?: string; params?: object } } }).payload.params;
    // A link's route is wrapped in its navigators, such as Main and Screen for a page; the walk
    // ends at the step whose params name no further screen.
    while ((step?.params as typeof step)?.screen) step = step?.params as typeof step;
    return step?.screen;
  });

/**
 * Only the type is imported here. Loading the module itself at the top would run the mock
 * factories before mockLinks and mockDispatch have their values.
 */
let incoming: typeof import('./incomingLinks');
beforeEach(() => {
  // Tests end without unsubscribing, so listeners of the previous module copy would still open
  // links.
  listeners.clear();
  mockLinks.initialLink.mockResolvedValue('lumora://me');
  mockLinks.subscribe.mockImplementation((listener: (link: string) => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  jest.isolateModules(() => {
    incoming = require('./incomingLinks');
  });
});
/**
 * setImmediate comes after the promise callbacks that are already waiting, so the first link has
 * been handled by then.
 */
const settle = () => new Promise(resolve => setImmediate(resolve));

test('The last link that came while signed out opens after signing in, and only once', async () => {
  incoming.recordLinks();
  receive('lumora://frames');
  receive('lumora://activity');
  expect(opened()).toEqual([]);
  const signOut = incoming.followLinks();
  await settle();
  // A minute exceeds the 5000 ms within which signing out would keep the followed link for the
  // next sign-in.
  mockNow += 60_000;
  signOut();
  incoming.followLinks();
  await settle();
  expect(opened()).toEqual(['Activity']);
});

test('A link that met an expired session opens after the next sign-in', async () => {
  incoming.recordLinks();
  const signOut = incoming.followLinks();
  await settle();
  receive('lumora://frames');
  // The clock has not moved since the link was followed, so signing out puts it back as pending
  // and it opens a second time.
  signOut();
  incoming.followLinks();
  await settle();
  expect(opened()).toEqual(['Me', 'Frames', 'Frames']);
});

test('The link that started the application opens, later ones follow at once, none after a sign-out', async () => {
  const signOut = incoming.followLinks();
  await settle();
  receive('lumora://frames');
  expect(opened()).toEqual(['Me', 'Frames']);
  mockNow += 60_000;
  signOut();
  // Nothing records links in this test and signing out has unsubscribed the follower, so this link
  // reaches nobody.
  receive('lumora://photos');
  incoming.followLinks();
  await settle();
  expect(opened()).toEqual(['Me', 'Frames']);
});

test('A link that comes while the one before it is still being looked up is the one that opens', async () => {
  incoming.followLinks();
  // Comes before the promise of the initial link settles and marks that link as late, so 'Me' is
  // not opened.
  receive('lumora://frames');
  await settle();
  expect(opened()).toEqual(['Frames']);
});

test('New screens ask for a link of their own, and forget the one that the last ones have just followed', async () => {
  const endScreens = incoming.followLinks();
  await settle();
  receive('lumora://frames');
  // Resets the pending link to undefined, not null, which is what makes the next followLinks ask
  // for an initial link again.
  incoming.expectNewScreens();
  endScreens();
  mockLinks.initialLink.mockResolvedValue('lumora://activity');
  incoming.followLinks();
  await settle();
  expect(opened()).toEqual(['Me', 'Frames', 'Activity']);
});
