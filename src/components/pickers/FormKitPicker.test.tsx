import { fireEvent, screen } from '@testing-library/react-native';
import { Form, Picker } from '@/components/forms/formFieldBindings';
import { renderScreen } from '@/screens/testing/renderScreen';
import { connectForms } from '@/state/forms/forms';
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

test('a choice reaches the form, and the next search begins anew', () => {
  const { store } = renderScreen('SignUpUserInfo', () => (
    <Form form="Profile">
      <Picker name="country" title="Country" valueKey="name" options={countries} />
    </Form>
  ));
  connectForms(store.dispatch as never);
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
