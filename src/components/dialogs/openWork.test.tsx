import { act, waitFor } from '@testing-library/react-native';
import { Form, TextInput2 } from '@/components/forms/formFieldBindings';
import { useOpenWindow } from '@/kit/modals/useOpenWindow';
import { frontNavigation, navigationRef } from '@/navigation/navigation';
import type { RouteParams } from '@/navigation/routeParams';
import { renderScreen } from '@/screens/testing/renderScreen';
import { changeField, submitForm } from '@/state/forms/forms';
import { leaveWork } from './openWork';

const FORM = 'feedback';
const Page = () => (
  <Form form={FORM}>
    <TextInput2 name="text" accessibilityLabel="Text" />
  </Form>
);

test('what comes from outside waits only for what somebody has written and not sent', async () => {
  const { openRoutes } = renderScreen('Feedback', Page, { leadsTo: ['ContentViewerBottomSheet'] });
  const go = jest.fn();
  function isAsked() {
    act(() => leaveWork(go));
    const isOpen = openRoutes()?.includes('ContentViewerBottomSheet');
    if (isOpen) act(() => frontNavigation.goBack());
    return isOpen;
  }
  expect(isAsked()).toBe(false);
  act(() => changeField(FORM, 'text', 'Hello'));
  expect(isAsked()).toBe(true);
  await act(async () => submitForm(FORM));
  expect(isAsked()).toBe(false);
  act(() => changeField(FORM, 'text', 'Hello again'));
  expect(isAsked()).toBe(true);
  expect(go).toHaveBeenCalledTimes(2);
});

test('what was discarded goes with the screens over it, and is asked about only once', async () => {
  const { openRoutes } = renderScreen('Feedback', Page, {
    leadsTo: ['ContentViewerBottomSheet', 'Friends', 'Help'],
  });
  act(() => changeField(FORM, 'text', 'Hello'));
  act(() => frontNavigation.navigate('Help'));
  const go = jest.fn(() => frontNavigation.navigate('Friends'));
  act(() => leaveWork(go));
  const question = navigationRef.getCurrentRoute()?.params as RouteParams['BottomSheet'];
  act(() => question?.buttons?.[0]?.onPress?.(() => frontNavigation.goBack()));
  await waitFor(() => expect(openRoutes()).toEqual(['Home', 'Friends']), { timeout: 30_000 });
  act(() => leaveWork(go));
  expect(go).toHaveBeenCalledTimes(2);
});

function Card() {
  useOpenWindow(true, () => {});
  return null;
}

test('of two links that come while a card makes way the later one leads', async () => {
  renderScreen('Feedback', Card);
  const led: string[] = [];
  leaveWork(() => led.push('first'));
  leaveWork(() => led.push('second'));
  await waitFor(() => expect(led).not.toEqual([]));
  expect(led).toEqual(['second']);
});
