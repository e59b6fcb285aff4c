/*
 * Runs the invitation hook inside a bare screen and plays the server's part by calling the
 * callbacks of the dispatched actions. One test follows the route after joining, the other the
 * reload after a refusal.
 */
import { act } from '@testing-library/react-native';
import * as types from '@/core/actionTypes';
import { frontNavigation } from '@/navigation/navigation';
import { renderScreen } from '@/screens/testing/renderScreen';
import { useFrameInviteAnswer } from './useFrameInviteAnswer';

// The guide is due in each test here, so only the user's whereabouts decide whether it opens.
jest.mock('@/state/onboarding/todoOnboardingData', () => ({
  getTodoOnboardingData: () => ({
    isShowMobileOnboardingDialog: true,
    mobileOnboardingType: 'sf_invited_onboarding',
  }),
}));

/**
 * Refreshed on each render of the card, so the tests call the latest handlers.
 */
let card: ReturnType<typeof useFrameInviteAnswer>;
function Card() {
  card = useFrameInviteAnswer({ memberId: 3, framePk: 9, role: 'member' });
  return null;
}

const open = () => renderScreen('Frames', Card, { leadsTo: ['MobileOnboardingDialog', 'Friends'] });

test.each([
  [false, ['Home', 'Frames', 'MobileOnboardingDialog']],
  [true, ['Home', 'Frames', 'Friends']],
])(
  'joining a frame leads to the steps that follow, unless the user is elsewhere by then: %s',
  (leaves, routes) => {
    const { sent, openRoutes } = open();
    act(() => card.onAccept());
    // Leaving before the answer arrives takes the focus from the card, and the dialog must then
    // not cover the new screen.
    if (leaves) act(() => frontNavigation.navigate('Friends'));
    act(() => sent(types.ACCEPT_FRAME_INVITE)[0]?.payload.resolve?.({ invite: undefined }));
    expect(openRoutes()).toEqual(routes);
  },
);

test('an invitation that was answered elsewhere goes with the lists that are read after the refusal', () => {
  const { sent } = open();
  act(() => card.onAccept());
  act(() => sent(types.ACCEPT_FRAME_INVITE)[0]?.payload.reject?.('Invitation not found'));
  expect(sent(types.GET_FRAME_INVITES)).toHaveLength(1);
});
