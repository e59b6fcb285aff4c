import { act, renderHook } from '@testing-library/react-native';
import { Replaced } from '@/core/replaced';
import { type AskForPage, usePager } from './usePager';

let mockIsConnected = true;
jest.mock('react-redux', () => ({
  ...jest.requireActual('react-redux'),
  useSelector: () => mockIsConnected,
}));

/** A list that asks whenever it is rendered near its end. */
function showList() {
  const page = () => jest.fn<void, Parameters<AskForPage>>();
  const first = page();
  const { result, rerender } = renderHook((ask: AskForPage) => usePager({ hasNext: true, ask }), {
    initialProps: first,
  });
  const respond = (ask: typeof first, how: 'arrived' | 'failed') =>
    act(() => ask.mock.lastCall?.[how === 'arrived' ? 0 : 1]());
  return { page, first, respond, rerender, reachEnd: () => act(() => result.current.loadMore()), result };
}

test('a refused page is asked for at the very end, by a press and when the connection returns', () => {
  const { first, respond, rerender, reachEnd, result } = showList();
  reachEnd();
  reachEnd();
  expect(first).toHaveBeenCalledTimes(1);
  expect(result.current.nearness(2)).toBe(2);
  respond(first, 'failed');
  expect(result.current).toMatchObject({ hasFailed: true, footer: { props: { status: 'failed' } } });
  expect(result.current.nearness(2)).toBeLessThan(1);
  act(() => result.current.footer.props.onRetry());
  respond(first, 'failed');
  mockIsConnected = false;
  rerender(first);
  mockIsConnected = true;
  rerender(first);
  expect(first).toHaveBeenCalledTimes(3);
  respond(first, 'arrived');
  expect(result.current.hasFailed).toBe(false);
});

test('a page whose request another screen has replaced is asked for again, and not said to have failed', () => {
  const { first, reachEnd, result } = showList();
  reachEnd();
  act(() => first.mock.lastCall?.[1](new Replaced()));
  expect(result.current.hasFailed).toBe(false);
  expect(first).toHaveBeenCalledTimes(2);
});

test('a list that has changed while a page was on its way asks for the one that it lacks now', () => {
  const { page, first, respond, rerender, reachEnd } = showList();
  reachEnd();
  const next = page();
  rerender(next);
  reachEnd();
  expect(next).not.toHaveBeenCalled();
  respond(first, 'arrived');
  expect(next).toHaveBeenCalledTimes(1);
});
