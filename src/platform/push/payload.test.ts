import * as os from '@/platform/os';
import { payloadOf } from './payload';

const received = {
  title: 'Anna',
  body: 'Anna sent you 3 photos',
  data: { zyrEvent: 'zyrDataUpdate', payload: '{"details":{"action":"item-like"}}', details: '{broken' },
};
const data = {
  zyrEvent: 'zyrDataUpdate',
  payload: { details: { action: 'item-like' } },
  details: '{broken',
};

afterEach(() => jest.restoreAllMocks());

test('reads nested records that travelled as text and tells an opened notification from an arriving one', () => {
  expect(payloadOf(received)).toMatchObject({ foreground: true, userInteraction: false, data });
  expect(payloadOf(received, 'open')).toMatchObject({ foreground: false, userInteraction: true, data });
});

test('reads fields that travelled in one text', () => {
  const { zyrEvent, ...others } = received.data;
  const inOneText = { ...received, data: { zyrEvent, data: JSON.stringify(others) } };
  expect(payloadOf(inOneText)).toMatchObject(payloadOf(received));
});

test('on iOS the opened action and the text lie where the handling looks for them', () => {
  jest.replaceProperty(os, 'isIOS', true);
  expect(payloadOf(received, 'remind')).toMatchObject({
    message: { body: received.body },
    data: { action: 'remind', userInfo: data },
  });
  expect(payloadOf(received)).toMatchObject({ data: { action: '' } });
});
