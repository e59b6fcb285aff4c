/*
 * Drives a real switch and picker that share one useSaveInPlace, and checks which values reach the
 * save and what the controls show after refusals. The save hands each request to the test, which
 * refuses it when it likes. Both controls hold a choice back for a while, so fake timers decide
 * when it is reported.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import * as types from '@/core/actionTypes';
import { renderScreen } from '@/screens/testing/renderScreen';
import { SettingPicker } from './SettingPicker';
import { SettingSwitch } from './SettingSwitch';
import { useSaveInPlace } from './useSaveInPlace';

const sizes = [{ key: 'All', data: ['S', 'M', 'L'].map(size => ({ value: size, label: `Size ${size}` })) }];

function Settings({ save }: { save: (key: string, value: unknown) => Promise<unknown> }) {
  const { state, updateState } = useSaveInPlace({ isOn: false, size: 'S' }, save);
  return (
    <>
      <SettingSwitch title="Shuffle" value={state.isOn.value} onChange={on => updateState('isOn', on)} />
      <SettingPicker
        testID="size"
        options={sizes}
        value={state.size.value}
        onChange={size => updateState('size', size)}
      />
    </>
  );
}

function open({ isOffline = false } = {}) {
  const saves: { value: unknown; refuse: () => void }[] = [];
  // The promise is never fulfilled: a save stays open until `refuse` is called, or offline is
  // rejected before the call returns.
  const save = (_key: unknown, value: unknown) =>
    new Promise((_resolve, refuse) => {
      saves.push({ value, refuse });
      if (isOffline) refuse();
    });
  return { saves, ...renderScreen('AccountSettings', () => <Settings save={save} />) };
}

/**
 * The async form also lets promise callbacks run, which the handling of a refused save needs.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * 300 ms is shorter than the switch's wait of 500, so the toggle is still unreported afterwards.
 */
async function toggle() {
  fireEvent.press(screen.getByRole('switch'));
  await wait(300);
}

/**
 * 500 ms is the picker's whole wait, so each call reports its own choice and two calls make two
 * saves.
 */
async function choose(label: string) {
  fireEvent.press(screen.getByTestId('size'));
  fireEvent.press(screen.getByRole('radio', { name: label }));
  await wait(500);
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The second toggle replaces the first before it is reported; the final false and 'S' equal the
// held values, so neither is saved.
test('saves nothing when the user ends where they began', async () => {
  const { saves } = open();
  await toggle();
  await toggle();
  await choose('Size S');
  expect(saves).toEqual([]);
});

test('a switch that is refused at once goes back, says so and is not saved again', async () => {
  const { saves, sent } = open({ isOffline: true });
  await toggle();
  // Still the pending choice: the save has not been called yet.
  expect(screen.getByRole('switch')).toBeChecked();
  await wait(2000);
  expect(screen.getByRole('switch')).not.toBeChecked();
  expect(saves.map(({ value }) => value)).toEqual([true]);
  expect(sent(types.SHOW_TOAST_ERROR)).toHaveLength(1);
});

// L replaced M, which replaced S. Refusing M alone leaves L standing, refusing L falls back to M,
// and refusing both ends at S in either order.
test.each([
  { refused: [0], shown: 'Size L' },
  { refused: [1], shown: 'Size M' },
  { refused: [0, 1], shown: 'Size S' },
  { refused: [1, 0], shown: 'Size S' },
])('of two overlapping saves $refused fail: the bar shows $shown', async ({ refused, shown }) => {
  const { saves } = open();
  await choose('Size M');
  await choose('Size L');
  for (const index of refused) await act(async () => saves[index]?.refuse());
  expect(screen.getByTestId('size')).toHaveAccessibleName(shown);
});

test('saves a change that was made just before leaving', async () => {
  const { saves, unmount } = open();
  fireEvent.press(screen.getByRole('switch'));
  unmount();
  // The timer outlives the unmounted screen and fires after 500 of these 800 ms.
  await wait(800);
  expect(saves.map(({ value }) => value)).toEqual([true]);
});
