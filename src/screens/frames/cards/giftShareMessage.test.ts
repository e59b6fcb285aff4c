/*
 * Checks the finished share text for a listed occasion, for typed ones, and for a gift that holds
 * its occasion as a bare string.
 */
import { getGiftObject } from '@/state/selectors';
import { giftShareMessage } from './giftShareMessage';

// "constructor" is a name that plain objects inherit, so it must not pass for a listed occasion.
test.each([
  [{ name: 'MothersDay' }, "Mother's Day"],
  [{ name: 'Mum & Dad at 50' }, 'Mum & Dad at 50'],
  [{ name: 'constructor' }, 'constructor'],
  ['Birthday', 'Birthday'],
])('the occasion %j is shared as "%s"', (occasion, text) => {
  const recipient = { fullName: 'Ann', email: 'ann@mail.example' };
  const message = giftShareMessage(getGiftObject({ giftCode: 'CODE1', recipient, occasion }));
  expect(message).toContain(`Hi Ann, I've sent you a special ${text} gift.`);
  expect(message).toMatch(/CODE1\nEmail ann@mail.example$/);
});
