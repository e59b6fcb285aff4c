import type { DialogButton } from '@/navigation/params/dialogButton';
import { arrangeActions } from './arrangeActions';

const buttons: DialogButton[] = [{ tl: 'common.close', color: 'red' }, { tl: 'common.delete' }];
const shown = (button: DialogButton | undefined) => button?.tl?.replace('common.', '');

test.each([
  ['iPhone', undefined, ['close', 'delete'], 'cancel'],
  ['iPhone', 0, ['delete'], 'close'],
  ['iPhone', 2, ['close', 'delete'], 'cancel'],
  ['iPhone', -1, ['close', 'delete'], undefined],
  ['Android', undefined, ['close', 'delete'], undefined],
  ['Android', 0, ['delete'], undefined],
  ['Android', 2, ['close', 'delete'], undefined],
])('%s with cancel index %s', (phone, index, rows, cancel) => {
  const arranged = arrangeActions(buttons, index, phone === 'iPhone');
  expect(arranged.rows.map(shown)).toEqual(rows);
  expect(shown(arranged.cancel)).toBe(cancel);
});

test('the cancel row keeps the look and the press of its button', () => {
  const onPress = () => undefined;
  const { cancel } = arrangeActions([{ text: 'Stay', color: 'red', onPress }], 0, true);
  expect(cancel).toMatchObject({ color: 'red', onPress });
});
