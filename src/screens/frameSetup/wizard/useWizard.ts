/*
 * State and actions behind the set-up wizard: it holds the current place, turns presses into moves
 * and sends settings to the frame. A press goes through the delay of its control to `run`, which
 * asks `move` for the next place and then either stores it or leaves the wizard. The frames are
 * requested when the wizard opens and again on leaving.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { useLastPress } from '@/components/useLastPress';
import { useOnLeaving } from '@/components/useOnLeaving';
import * as types from '@/core/actionTypes';
import type { FrameGroupSettings } from '@/core/records/frameSettingsRecords';
import { generalFailureText } from '@/i18n/failureText';
import { useAppNavigation } from '@/navigation/navigation';
import { useSetFrameSettings } from '@/state/frames/frameHooks';
import { useToast } from '@/state/notifications/toastHooks';
import { selectIsConnected } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { firstPlace, move, type WizardControl, type WizardPlace } from './wizardSteps';

const BURST_MS = 800;
/** In seconds. */
export const DEFAULT_SLEEP_TIME = '300';

/** Says a refusal to the user, and tells the caller whether the setting was taken. */
export type SendSettings = (settings: FrameGroupSettings) => Promise<boolean>;

export function useWizard(framePk: number) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const isConnected = useSelector(selectIsConnected);
  const toast = useToast();
  const setFrameSettings = useSetFrameSettings();
  const [place, setPlace] = useState(firstPlace);
  // `void` makes the effect return undefined; React would take a returned value for a clean-up
  // function.
  useEffect(() => void dispatch({ type: types.GET_FRAMES }), [dispatch]);
  useOnLeaving(() => dispatch({ type: types.GET_FRAMES }));

  // The failure ends here and the promise resolves to false, so `run` can drop the result without
  // an unhandled rejection.
  const send: SendSettings = async settings => {
    try {
      await setFrameSettings(framePk, 'frame', settings);
      return true;
    } catch (failure) {
      toast.fail(generalFailureText(failure));
      return false;
    }
  };

  function run(control: WizardControl, from: WizardPlace) {
    if (!isConnected) return toast.offline();
    // Accepting the sensor offer sends the same default that SensorPicker starts with. The step
    // changes without waiting for the answer, so a refusal appears as a toast on the next page. On
    // step 2 'tryIt' sends nothing.
    if (control === 'tryIt' && from.step === 0) void send({ sleepWhenNoMotionDetected: DEFAULT_SLEEP_TIME });
    const next = move(from, control);
    if (next === 'finish') navigation.popToTop();
    else if (next === 'naming') navigation.goBack();
    else setPlace(next);
  }

  // Each control waits for the end of its own burst of presses.
  const controls = {
    tryIt: useLastPress(run, BURST_MS),
    notNow: useLastPress(run, BURST_MS),
    continue: useLastPress(run, BURST_MS),
    back: useLastPress(run, BURST_MS),
  };
  // The place is handed over with the press, so `run` moves on from the page that the user was
  // looking at.
  return { step: place.step, send, press: (control: WizardControl) => controls[control](control, place) };
}
