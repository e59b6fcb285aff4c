import { callApi } from '@/api/callApi';
import { bindings } from '@/app/bindings';
import * as types from '@/core/actionTypes';
import { inTurn } from './inTurn';
import { runHandler } from './testing/runHandler';

jest.mock('@/api/callApi', () => ({ ...jest.requireActual('@/api/callApi'), callApi: jest.fn() }));

test('a change waits for the one before it, also for a refused one; another thing does not', async () => {
  const sent: string[] = [];
  let refuse = (_reason: Error) => {};
  const send = (name: string) => () => {
    sent.push(name);
    return Promise.resolve(name);
  };
  const first = inTurn('switch', () => {
    sent.push('on');
    return new Promise((_resolve, reject) => {
      refuse = reject;
    });
  });
  const second = inTurn('switch', send('off'));
  await inTurn('other switch', send('other'));
  expect(sent).toEqual(['on', 'other']);
  refuse(new Error('no'));
  await expect(first).rejects.toThrow('no');
  await expect(second).resolves.toBe('off');
});

test.each<[string, older: object, newer: object]>([
  [
    types.SET_FRAME_INFO,
    { framePk: 1, name: 'Par', location: '' },
    { framePk: 1, name: 'Parlour', location: '' },
  ],
  [types.SET_EMAIL_SHIELD_STATUS, { status: false }, { status: true }],
])('%s: a change that is replaced on its way arrives before the next', async (type, older, newer) => {
  const handler = bindings.find(binding => binding.type === type)?.handler as (action: object) => never;
  const change = (payload: object) => runHandler(handler, { type, payload }, { user: { token: 'T' } }).task;
  let answer = (_response: string) => {};
  const response = new Promise<string>(resolve => {
    answer = resolve;
  });
  const sent = jest.mocked(callApi).mockReset().mockReturnValueOnce(response).mockResolvedValue('');

  change(older).cancel();
  const last = change(newer);
  await new Promise(setImmediate);
  expect(sent).toHaveBeenCalledTimes(1);
  answer('');
  await last.toPromise();
  expect(sent).toHaveBeenCalledTimes(2);
});
