/*
 * Renders bound fields inside real forms on a real store and checks both ends: what the box shows
 * and what the form holds. The two may differ on purpose, for a filtered field or after a reset,
 * so most checks name the side they mean. Events are fired at the boxes, while resets and
 * submissions go through the forms module, as code outside the components would do it. That module
 * and the rendered tree must therefore share the store that is made anew before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { SHOW_TOAST } from '@/core/actionTypes';
import { SubmissionError } from '@/core/submissionError';
import { connectForms, resetForm, submitForm } from '@/state/forms/forms';
import { reducer } from '@/state/reducer';
import type { FormKitTextInputHandle } from './FormKitTextInput';
import { Form, TextInput, TextInput2 } from './formFieldBindings';

// Hands out a closer that does nothing, as no navigator is rendered here.
jest.mock('@/navigation/useCloseScreen', () => ({ useCloseScreen: () => () => undefined }));

const needed = (value: unknown) => (value ? undefined : 'A name is needed');

let store = legacy_createStore(reducer);
beforeEach(() => {
  // A fresh store keeps one test's form values out of the next. `wrapper` and `stored` read the
  // variable when they run, so they follow the new store.
  store = legacy_createStore(reducer);
  connectForms(store.dispatch as never);
});

const wrapper = ({ children }: { children: React.ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);
/**
 * Undefined when the store has no such form, which is how the lifetime test sees that it is gone.
 */
const stored = () => store.getState().form.Profile?.values;

test('an error waits until the field was left once', () => {
  render(
    <Form form="Profile">
      <TextInput name="name" testID="name" validate={needed} />
    </Form>,
    { wrapper },
  );
  const field = screen.getByTestId('name');
  fireEvent(field, 'focus');
  fireEvent.changeText(field, 'A');
  fireEvent.changeText(field, '');
  // The rule has already failed, but `fieldError` stays empty until the blur sets `touched`.
  expect(store.getState().form.Profile?.valid).toBe(false);
  expect(screen.queryByText('A name is needed')).toBeNull();
  fireEvent(field, 'blur');
  expect(screen.getByText('A name is needed')).toBeTruthy();
  fireEvent.changeText(field, 'Ann');
  expect(screen.queryByText('A name is needed')).toBeNull();
});

test('the clear button and the handle empty the stored value too', () => {
  const handle = createRef<FormKitTextInputHandle>();
  render(
    <Form form="Profile" initialValues={{ name: 'Ann' }}>
      <TextInput name="name" testID="name" checkIfFormHasValue refContainer={handle} />
    </Form>,
    { wrapper },
  );
  fireEvent.press(screen.getByLabelText('Clear text'));
  expect(screen.getByTestId('name').props.value).toBe('');
  // The field stores an empty text as undefined, so no empty string is left among the values.
  expect(stored()).toEqual({});
  fireEvent.changeText(screen.getByTestId('name'), 'Bea');
  expect(stored()).toEqual({ name: 'Bea' });
  // The handle is called outside any event, so `act` is needed to apply the state changes before
  // the check.
  act(() => handle.current?.removeText());
  expect(stored()).toEqual({});
});

test('a filtered field shows the filtered text and stores what was typed', () => {
  render(
    <Form form="Profile">
      <TextInput name="code" testID="code" regexPattern={/[^a-z\d]/i} />
    </Form>,
    { wrapper },
  );
  // Upper-casing gives `AB-1-2` and the filter takes out both hyphens.
  fireEvent.changeText(screen.getByTestId('code'), 'ab-1-2');
  expect(screen.getByTestId('code').props.value).toBe('AB12');
  expect(stored()).toEqual({ code: 'ab-1-2' });
});

test('a reset reaches the box only where the host asks for it', () => {
  render(
    <Form form="Profile" initialValues={{ name: 'Ann', nick: 'An' }}>
      <TextInput name="name" testID="name" willResetWhenDefaultChanges />
      <TextInput name="nick" testID="nick" />
    </Form>,
    { wrapper },
  );
  fireEvent.changeText(screen.getByTestId('name'), 'Bea');
  fireEvent.changeText(screen.getByTestId('nick'), 'B');
  // Both stored values go back, but each box keeps its own text: `nick` ignores the new default,
  // while `name` sees that `Ann` is not the `Bea` last typed.
  act(() => resetForm('Profile'));
  expect(screen.getByTestId('name').props.value).toBe('Ann');
  expect(screen.getByTestId('nick').props.value).toBe('B');
});

test('the error that a submission was refused with shows until the field changes', async () => {
  const onSubmit = () => Promise.reject(new SubmissionError({ name: 'Taken' }));
  render(
    <Form form="Profile" initialValues={{ name: 'Ann' }} onSubmit={onSubmit}>
      <TextInput name="name" testID="name" />
      <TextInput2 name="note" testID="Note" />
    </Form>,
    { wrapper },
  );
  fireEvent.changeText(screen.getByTestId('tiNote'), 'hello');
  // Submitting marks the fields as touched, so the error shows although `name` was never left.
  await act(() => submitForm('Profile'));
  expect(screen.getByText('Taken')).toBeTruthy();
  expect(stored()).toEqual({ name: 'Ann', note: 'hello' });
  // The value now differs from the submitted one, and `useField` drops a submit error that is out
  // of date.
  fireEvent.changeText(screen.getByTestId('name'), 'Bea');
  expect(screen.queryByText('Taken')).toBeNull();
});

test('a form lives as long as a screen shows it, or longer when it is told to', () => {
  const form = (props: { destroyOnUnmount?: boolean }) => (
    <Form form="Profile" initialValues={{ name: 'Ann' }} {...props}>
      <TextInput name="name" testID="name" />
    </Form>
  );
  const kept = render(form({ destroyOnUnmount: false }), { wrapper });
  fireEvent.changeText(screen.getByTestId('name'), 'Bea');
  kept.unmount();
  // The values that were kept go before `initialValues`, so the box shows `Bea` and not `Ann`.
  const below = render(form({}), { wrapper });
  expect(screen.getByTestId('name').props.value).toBe('Bea');
  // Two mounted forms share one name here; the state has to outlive the first unmount and go with
  // the last.
  const above = render(form({}), { wrapper });
  above.unmount();
  expect(stored()).toEqual({ name: 'Bea' });
  below.unmount();
  expect(stored()).toBeUndefined();
});

test('a full field says so at once and at most once more in three seconds', () => {
  // Has to come before the first toast, so that its three-second timer is a fake one.
  jest.useFakeTimers();
  // Put in place before the render, so that what reads `dispatch` from the store afterwards gets
  // the spy.
  const dispatch = jest.spyOn(store, 'dispatch');
  const toasts = () => dispatch.mock.calls.filter(([action]) => action.type === SHOW_TOAST).length;
  render(
    <Form form="Profile">
      <TextInput name="name" testID="name" maxLength={3} />
    </Form>,
    { wrapper },
  );
  const field = screen.getByTestId('name');
  fireEvent.changeText(field, 'An');
  expect(toasts()).toBe(0);
  fireEvent.changeText(field, 'Ann');
  expect(toasts()).toBe(1);
  // Three requests within the open window leave a single toast owed.
  for (const key of ['a', 'b', 'Backspace']) fireEvent(field, 'keyPress', { nativeEvent: { key } });
  act(() => jest.advanceTimersByTime(2999));
  expect(toasts()).toBe(1);
  // The owed toast comes at 3000 ms and opens a second window; nothing is asked for in that one,
  // so the count stops at two.
  act(() => jest.advanceTimersByTime(10000));
  expect(toasts()).toBe(2);
  jest.useRealTimers();
});
