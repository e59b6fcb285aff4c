import { renderHook } from '@testing-library/react-native';
import { RESET_REQUEST_STATE, UPDATE_CENSORED_CONTENTS } from '@/core/actionTypes';
import type { HostedEvent } from '@/core/records/eventRecords';
import { reducer } from '../reducer';
import type { RootState } from '../rootState';
import {
  useCreateSelectApprovedItems,
  useCreateSelectEventDetailsByEventHostId,
  useCreateSelectStepCountByEventHostId,
} from './eventSelectors';

const blank = reducer(undefined, { type: RESET_REQUEST_STATE });
const stateWith = (events: Partial<RootState['events']>): RootState => ({
  ...blank,
  events: { ...blank.events, ...events },
});

const now = Date.parse('2026-05-10T12:00:00Z');
const inSeconds = (seconds: number) => new Date(now + seconds * 1000).toISOString();
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test.each<[string, HostedEvent, string | undefined]>([
  ['starts in 30 seconds', { status: 'open', startAt: inSeconds(30), endAt: inSeconds(7200) }, 'ongoing'],
  ['starts tomorrow', { status: 'open', startAt: inSeconds(86_400), endAt: inSeconds(90_000) }, 'pending'],
  ['ended 30 seconds ago', { status: 'open', startAt: inSeconds(-99), endAt: inSeconds(-30) }, 'ongoing'],
  ['ended a minute ago', { status: 'open', startAt: inSeconds(-99), endAt: inSeconds(-60) }, 'closed'],
  ['was closed', { status: 'closed', startAt: inSeconds(-99), endAt: inSeconds(7200) }, 'closed'],
  ['was never read', {}, undefined],
])('an event that %s', (_name, event, label) => {
  const { result } = renderHook(() => useCreateSelectEventDetailsByEventHostId({ eventId: 4 }));
  expect(result.current(stateWith({ eventDetails: { 4: event } })).labelStatus).toBe(label);
});

test('a skipped step of the checklist counts as done', () => {
  const { result } = renderHook(() => useCreateSelectStepCountByEventHostId({ eventId: 4 }));
  const skipped = { list: [], skip: true };
  expect(result.current(stateWith({}))).toBe(1);
  expect(
    result.current(
      stateWith({
        eventCover: { 4: 'c.jpg' },
        pendingEvent: { 4: { addContent: skipped, addContributor: skipped } },
      }),
    ),
  ).toBe(4);
});

test('the item that was approved last comes first', () => {
  const guest = { eventId: 4, eventGuestId: 1 };
  const approve = (state: RootState, pictureId: number) =>
    reducer(state, {
      type: UPDATE_CENSORED_CONTENTS,
      payload: {
        ...guest,
        action: 'approved',
        item: { eventCensoredContentId: pictureId, pictureId, senderEmail: 'a@x' },
      },
    });
  const { result } = renderHook(() => useCreateSelectApprovedItems(guest));
  expect(result.current([2, 3, 1].reduce(approve, blank)).map(({ pictureId }) => pictureId)).toEqual([
    1, 3, 2,
  ]);
});
