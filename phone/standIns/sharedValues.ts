import type { SharedValue } from 'react-native-reanimated';

/** Who calls worklets on a phone's UI thread. A test has one thread for both. */
const UI_THREAD =
  /react-native-(reanimated\/\S*(mappers|frameCallback|valueSetter|WorkletEventHandler)|worklets\/\S*threads)/;

function isOnUiThread() {
  const { stackTraceLimit } = Error;
  Error.stackTraceLimit = 50;
  const { stack = '' } = new Error();
  Error.stackTraceLimit = stackTraceLimit;
  return UI_THREAD.test(stack);
}

/** What the script writes reaches a shared value once the UI thread has taken it; until then it reads the one before. */
jest.doMock('react-native-reanimated/lib/module/mutables', () => {
  const actual = jest.requireActual('react-native-reanimated/lib/module/mutables');
  const { scheduleOnUI } = jest.requireActual('react-native-worklets');
  return {
    ...actual,
    makeMutable<Value>(first: Value): SharedValue<Value> {
      const mutable: SharedValue<Value> = actual.makeMutable(first);
      const { get, set } = Object.getOwnPropertyDescriptor(mutable, 'value') as Required<PropertyDescriptor>;
      const write = (next: Value) => (isOnUiThread() ? set(next) : scheduleOnUI(set, next));
      return Object.defineProperty(mutable, 'value', { get, set: write });
    },
  };
});
