/*
 * Checks which records a second save sends after the first was refused, by typing into the real
 * form and reading the last update action.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import * as types from '@/core/actionTypes';
import { submitForm } from '@/state/forms/forms';
import { renderScreen } from '../../testing/renderScreen';
import { AddBeneficiary } from './AddBeneficiary';

test('an edit that one save has sent is taken back by the next, after a refusal of another', async () => {
  const ada = { id: 1, firstName: 'Ada', lastName: 'Lee', email: 'ada@mail.example', relationship: '' };
  const ben = { ...ada, id: 2, firstName: 'Ben', email: 'ben@mail.example' };
  const params = { isEdit: true, beneficiaries: [ada, ben] };
  const { sent } = renderScreen('AddBeneficiary', AddBeneficiary, { params });
  const type = (section: number, text: string) =>
    fireEvent.changeText(within(screen.getByTestId(`beneficiary${section}`)).getByTestId('tiEmail'), text);
  const save = async () => {
    await act(async () => void submitForm('AddBeneficiary'));
    return sent(types.UPDATE_BENEFICIARY).at(-1);
  };

  type(0, 'eda@mail.example');
  type(1, 'ben@work.example');
  const refused = await save();
  await act(async () => refused?.reject?.(new Error('Not this one')));
  type(0, ada.email);
  expect((await save())?.payload.map(({ email }) => email)).toEqual([ada.email, 'ben@work.example']);
});
