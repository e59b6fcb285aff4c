import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import { type EmailShieldState, emailShield } from './emailShieldSlice';

const fold = (actions: Action[]) =>
  actions.reduce<EmailShieldState | undefined>(emailShield, undefined) as EmailShieldState;
const waiting = (...emails: string[]): Action => ({
  type: types.GET_EMAIL_SHIELD_REQUESTS_SUCCESS,
  payload: { requests: { data: emails.map(senderEmail => ({ senderEmail, requestId: [1] })) } },
});
const senders = ({ data }: EmailShieldState) => data.requests.data?.map(({ senderEmail }) => senderEmail);

test('a sender leaves the list when the service has confirmed the decision', () => {
  const payload = { email: 'a@x' };
  const block: Action = { type: types.BLOCK_EMAIL_SHIELD_SENDER_REQUEST, payload };
  const accept: Action = { type: types.ACCEPT_EMAIL_SHIELD_SENDER_REQUEST, payload };
  const accepted: Action = { type: types.ACCEPT_EMAIL_SHIELD_SENDER_REQUEST_SUCCESS, payload };
  const start = fold([waiting('a@x', 'b@x')]);
  expect(emailShield(start, block)).toBe(start);
  expect(emailShield(start, accept)).toBe(start);
  expect(senders(emailShield(start, accepted))).toEqual(['b@x']);
  expect(senders(fold([accepted]))).toEqual([]);
});

test('pages of a sender’s items follow each other; a whole list replaces them', () => {
  const slide = (uniqueHtmlId: string) => ({ uniqueHtmlId }) as PlaylistSlide;
  const items = (ids: string[], offset?: number): Action => ({
    type: types.GET_EMAIL_SHIELD_REQUEST_DETAIL_BY_USER_SUCCESS,
    payload: { email: 'a@x', slides: ids.map(slide), offset },
  });
  const shown = (actions: Action[]) =>
    fold(actions).requestsByUser['a@x']?.slides.map(({ uniqueHtmlId }) => uniqueHtmlId);
  expect(shown([items(['1', '2'], 0), items(['3'], 2), items(['9'], 7)])).toEqual(['1', '2', '3']);
  expect(shown([items(['1', '2'], 0), items(['4'])])).toEqual(['4']);
  const erase: Action = { type: types.ERASE_EMAIL_SHIELD_REQUEST_DETAIL_BY_USER, payload: { email: 'a@x' } };
  expect(shown([items(['1']), erase])).toEqual([]);
});

test('a confirmed request is no longer being checked, however often it was answered', () => {
  const check = (email: string): Action => ({
    type: types.SET_EMAIL_SHIELD_VALIDATING_REQUEST,
    payload: { email, notificationId: 'n' },
  });
  const confirmed: Action = { type: types.REMOVE_EMAIL_SHIELD_VALIDATING_REQUEST, payload: { email: 'a@x' } };
  const { validatingRequest } = fold([check('a@x'), check('b@x'), check('a@x'), confirmed]);
  expect(validatingRequest).toEqual([{ email: 'b@x', notificationId: 'n' }]);
});
