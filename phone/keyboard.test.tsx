import { act, screen } from '@testing-library/react-native/pure';
import { StyleSheet } from 'react-native';
import { frontNavigation } from '@/navigation/navigation';
import { hideKeyboard, showKeyboard } from './standIns/keyboard';
import { arriveAt, eventually, press, runApplication, settle, signIn } from './support/application';
import type { Element } from './support/element';

const service = runApplication();

/** How far the views around this one keep it from the lower edge. */
function liftOf(element: Element | null): number {
  if (!element) return 0;
  const { paddingBottom } = StyleSheet.flatten(element.props.style) ?? {};
  return (typeof element.type === 'string' ? Number(paddingBottom ?? 0) : 0) + liftOf(element.parent);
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

test('the bar with "Done" stands on the keyboard from its first showing', async () => {
  await press('Skip');
  await arriveAt('Login');
  act(() => showKeyboard(300));
  const done = await eventually(() => screen.getByText('Done', { includeHiddenElements: true }));
  await settle();
  expect(liftOf(done)).toBe(300);
  act(hideKeyboard);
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
