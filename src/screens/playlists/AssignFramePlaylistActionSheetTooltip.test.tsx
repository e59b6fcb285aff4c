import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { reportTouchOutside, useTooltips } from '@/components/tooltip/tooltipRegistry';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { gettingStarted } from '@/navigation/gettingStarted';
import { reducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { AssignFramePlaylistActionSheetTooltip } from './AssignFramePlaylistActionSheetTooltip';

const Stack = createNativeStackNavigator();
const sent: string[] = [];
const Shown = () => useTooltips().map(({ id }) => <View key={id} testID={`shown-${id}`} />);

const markers = () => screen.UNSAFE_queryAllByType(View).filter(({ props }) => props.onLayout);

function openPicker() {
  const store = legacy_createStore((state: RootState | undefined, action: Action) => {
    sent.push(action.type);
    return reducer(state, action);
  });
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Picker" component={AssignFramePlaylistActionSheetTooltip} />
        </Stack.Navigator>
      </NavigationContainer>
      <Shown />
    </Provider>,
  );
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the hint about albums on a shared frame shows once for each start of its to-do', () => {
  const todo = 'sharedFrameAddPlaylistTodo';
  gettingStarted.begin({ mobileOnboarding: todo, activeOnboardingTodoActionSheet: todo });
  openPicker();
  const [marker] = markers();
  if (!marker) throw new Error('nothing to point at');
  marker.instance.getBoundingClientRect = () => ({ x: 10, y: 20, width: 100, height: 45 });
  fireEvent(marker, 'layout');
  act(() => jest.advanceTimersByTime(300));
  expect(screen.getByTestId('shown-assignFrame')).toBeTruthy();
  act(() => void reportTouchOutside());
  act(() => void reportTouchOutside());
  expect(screen.queryByTestId('shown-assignFrame')).toBeNull();
  expect(sent.filter(type => type === types.HIDE_SHARED_FRAME_ASSIGN_PLAYLIST_ONBOARDING)).toHaveLength(1);
  expect(gettingStarted.session).toEqual({});

  screen.unmount();
  openPicker();
  expect(markers()).toEqual([]);
});
