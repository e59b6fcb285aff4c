import { SubmissionError } from '@/core/submissionError';
import { form as formReducer, initialState } from './formSlice';
import {
  changeField,
  connectForms,
  discardAllForms,
  discardForm,
  holdForm,
  openForm,
  resetForm,
  submitForm,
} from './forms';

let state = initialState;
beforeEach(() => {
  state = initialState;
  connectForms(action => {
    state = formReducer(state, action);
  });
});
afterEach(discardAllForms);

const required = ({ name }: Record<string, unknown>) => (name ? {} : { name: 'A name is needed' });

test('a form outlives its screen and can be read, driven and discarded by name', () => {
  openForm('AddFriend', { initialValues: { name: 'Ann' }, validate: required });
  changeField('AddFriend', 'name', 'Bea');
  openForm('AddFriend', { initialValues: { name: 'Ann' }, validate: required });
  expect(state.AddFriend).toMatchObject({ values: { name: 'Bea' }, dirty: true, valid: true });
  changeField('AddFriend', 'name', '');
  expect(state.AddFriend?.values).toEqual({});
  expect(state.AddFriend?.valid).toBe(false);
  resetForm('AddFriend');
  expect(state.AddFriend).toMatchObject({ values: { name: 'Ann' }, dirty: false });
  discardForm('AddFriend');
  expect(state).toEqual({});
});

test('a section with no field left disappears', () => {
  openForm('AddBeneficiary', {});
  changeField('AddBeneficiary', 'beneficiary0.email', 'a@b.example');
  changeField('AddBeneficiary', 'beneficiary0.email', '');
  expect(state.AddBeneficiary?.values).toEqual({});
});

test('broken rules reach onSubmitFail and send nothing', async () => {
  const onSubmit = jest.fn();
  const onSubmitFail = jest.fn();
  openForm('Login', { validate: required, onSubmit, onSubmitFail });
  await submitForm('Login');
  expect(onSubmit).not.toHaveBeenCalled();
  expect(onSubmitFail.mock.calls[0][0]).toEqual({ name: 'A name is needed' });
});

test('a double submission is sent once, and a refusal is kept with the form', async () => {
  let refuse: (error: unknown) => void = () => {};
  const onSubmit = jest.fn(() => new Promise((_, reject) => (refuse = reject)));
  const onSubmitFail = jest.fn();
  openForm('Login', { initialValues: { name: 'Ann' }, validate: required, onSubmit, onSubmitFail });
  const first = submitForm('Login');
  void submitForm('Login');
  expect(onSubmit).toHaveBeenCalledTimes(1);
  expect(state.Login?.submitting).toBe(true);
  refuse(new SubmissionError({ _error: 'AccountLocked', name: 'Unknown' }));
  await first;
  expect(state.Login).toMatchObject({
    submitting: false,
    submitFailed: true,
    error: 'AccountLocked',
    valid: true,
  });
  expect(onSubmitFail.mock.calls[0][0]).toEqual({ _error: 'AccountLocked', name: 'Unknown' });
  onSubmit.mockResolvedValue('done' as never);
  await submitForm('Login');
  expect(state.Login).toMatchObject({ submitFailed: false, error: undefined });
});

test('after a sign-out a form that still shows can be used and goes with its screen', () => {
  openForm('Profile', { initialValues: { name: 'Ann' } });
  openForm('Login', {});
  const release = holdForm('Login');
  discardAllForms();
  changeField('Login', 'name', 'Bea');
  expect(state).toMatchObject({ Login: { values: { name: 'Bea' } } });
  expect(state.Profile).toBeUndefined();
  release(false);
  expect(state).toEqual({});
});
