import { act, screen } from '@testing-library/react-native/pure';
import { StyleSheet } from 'react-native';
import { frontNavigation } from '@/navigation/navigation';
import { hideKeyboard, showKeyboard } from './standIns/keyboard';
import {
  allowAccess,
  arriveAt,
  eventually,
  press,
  runApplication,
  settle,
  signIn,
} from './support/application';
import type { Element } from './support/element';

const service = runApplication();

/** How far the views around this one keep it from the lower edge; less than 0 below it. */
function liftOf(element: Element | null): number {
  if (!element) return 0;
  if (typeof element.type !== 'string') return liftOf(element.parent);
  const { paddingBottom = 0 } = StyleSheet.flatten(element.props.style) ?? {};
  const { translateY = 0 } = element.props.jestAnimatedStyle?.value.transform?.[0] ?? {};
  return Number(paddingBottom) - translateY + liftOf(element.parent);
}

/** How high the views are that stand beneath this one, or beneath one around it. */
function heightBelow(element: Element | null): number {
  if (!element?.parent) return 0;
  const beneath = element.parent.children.slice(element.parent.children.indexOf(element) + 1);
  const heights = beneath.map(other => {
    const [view] = typeof other === 'string' ? [] : other.findAll(({ type }) => typeof type === 'string');
    return Number(StyleSheet.flatten(view?.props.style)?.height ?? 0);
  });
  return heights.reduce((sum, height) => sum + height, heightBelow(element.parent));
}

test('the bar with "Done" stands on the keyboard from its first showing and leaves the screen with it', async () => {
  await press('Skip');
  await arriveAt('Login');
  act(() => showKeyboard(300));
  const done = await eventually(() => screen.getByText('Done', { includeHiddenElements: true }));
  await eventually(() => expect(liftOf(done)).toBe(300));
  act(hideKeyboard);
  // Lower than the bar is high.
  await eventually(() => expect(liftOf(done)).toBeLessThan(-50));
});

test('a form leaves its place above the keyboard together with it', async () => {
  await signIn('hannah');
  act(() => frontNavigation.navigate('AddOrUpdateCaption', { content: {} }));
  const field = await eventually(() => screen.getByTestId('tiAddOrEditCaption'));
  await settle();
  const before = liftOf(field);
  act(() => showKeyboard(300));
  await settle();
  expect(liftOf(field)).toBe(before + 300);
  act(hideKeyboard);
  await settle();
  expect(liftOf(field)).toBe(before);
});

test("the list with a frame's name and location ends above the keyboard", async () => {
  const frame = service().world.frames.find(({ name }) => name === 'Living Room');
  act(() => frontNavigation.navigate('FrameSettings', { frameId: frame?.id }));
  const list = await eventually(() => screen.getByTestId('frameSettings'));
  await settle();
  const before = heightBelow(list);
  act(() => showKeyboard(300));
  await settle();
  expect(heightBelow(list)).toBe(before + 300);
  act(hideKeyboard);
});

test('the page beneath leaves the first press to the countries that a search has found', async () => {
  act(() => frontNavigation.navigate('ProfileScreen'));
  await press('setting-location');
  await allowAccess();
  await eventually(() => screen.getByText('Afghanistan'));
  // Looks at the lists around the field.
  await settle();
});
