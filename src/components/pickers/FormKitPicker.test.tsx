import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { Form, Picker } from '@/components/forms/formFieldBindings';
import { connectForms } from '@/state/forms/forms';
import { reducer } from '@/state/reducer';
import { searchByName } from './searchByName';

const countries = [
  { name: 'Japan', spellings: ['JP', 'Nippon'], label: 'Japan' },
  { name: 'United Kingdom', spellings: 'GB Scotland', label: 'Great Britain' },
  { label: 'Elsewhere' },
];

test.each([
  ['', ['Japan', 'Great Britain', 'Elsewhere']],
  ['SCOT', ['Great Britain', 'Elsewhere']],
  ['nippon', ['Japan', 'Elsewhere']],
  ['japan, tokyo', ['Japan', 'Elsewhere']],
])('"%s" finds %j; what has no name is always offered', (text, labels) => {
  expect(searchByName(countries, text).map(({ label }) => label)).toEqual(labels);
});

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};

test('a choice reaches the form, and the next search begins anew', () => {
  const store = legacy_createStore(reducer);
  connectForms(store.dispatch as never);
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <Form form="Profile">
          <Picker name="country" title="Country" valueKey="name" options={countries} />
        </Form>
      </SafeAreaProvider>
    </Provider>,
  );
  const open = () => fireEvent.press(screen.getByRole('button', { name: /^Country/ }));
  open();
  fireEvent.changeText(screen.getByTestId('tiLocationBar'), 'nip');
  expect(screen.queryByRole('radio', { name: 'Great Britain' })).toBeNull();
  fireEvent.press(screen.getByRole('radio', { name: 'Japan' }));
  expect(store.getState().form.Profile?.values).toEqual({ country: 'Japan' });
  expect(screen.getByText('Japan')).toBeTruthy();
  open();
  expect(screen.getByTestId('tiLocationBar').props.value).toBe('');
  expect(screen.getByRole('radio', { name: 'Great Britain' })).toBeTruthy();
});
