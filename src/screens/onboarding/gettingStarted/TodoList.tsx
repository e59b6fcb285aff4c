/*
 * Shows the getting-started list of one onboarding kind: a header with the progress, a row for
 * each step and a button to finish. The progress comes from useTodoProgress, which merges what the
 * store confirms with the steps that useJustDone reports. The list is recorded as ended either
 * when its steps are settled or through finish, which the button and useFinishOnLeaving share.
 * Until the first photo is added, some kinds cannot be left at all.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { RoundCloseButton } from '@/components/buttons/RoundCloseButton';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import { ADD_PHOTO_TODO, FO_ONBOARDING, NFO_ONBOARDING, type OnboardingKind } from '@/core/featureConstants';
import type { TextKey } from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { onboardingKinds, setFlags } from '@/screens/onboarding/tooltips/onboardingKinds';
import { useAppDispatch } from '@/state/useAppDispatch';
import { HelpHint } from './HelpHint';
import { listTitles } from './listTitles';
import { logList } from './logList';
import { TodoHeader } from './TodoHeader';
import { todoRows } from './todoRows';
import { useFinishOnLeaving } from './useFinishOnLeaving';
import { useJustDone } from './useJustDone';
import { useStay } from './useStay';
import { type TodoStatus, useTodoProgress } from './useTodoProgress';

interface TodoListProps {
  kind: OnboardingKind;
  onboardingKey: string | readonly string[] | undefined;
  titleTl: TextKey | undefined;
}

/** People with a list of their own begin with their first photo; nothing else here makes sense before it. */
const needsPhoto = (kind: OnboardingKind, steps: readonly TodoStatus[]) =>
  (kind === FO_ONBOARDING || kind === NFO_ONBOARDING) &&
  steps.some(({ todo, isDone }) => todo === ADD_PHOTO_TODO && !isDone);

export function TodoList({ kind, onboardingKey, titleTl }: TodoListProps) {
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const { bottom } = useSafeAreaInsets();
  const justDone = useJustDone(onboardingKey);
  const { steps, count, total, isComplete, isSettled, mayFinish } = useTodoProgress(kind, justDone);
  // Turns false as soon as the photo step counts as done, even while the upload runs; the close
  // button then appears and the gesture works again.
  const mustStay = needsPhoto(kind, steps);
  useStay(mustStay);

  // A step that was just done may not have reached the store yet, so the data that confirms it is
  // fetched: the profile for each step, the albums after adding photos, and the frames for a frame
  // owner.
  useEffect(() => {
    if (justDone.length === 0) return;
    dispatch({ type: types.GET_USER_PROFILE });
    if (justDone.includes(ADD_PHOTO_TODO)) dispatch({ type: types.GET_PLAYLISTS });
    if (kind === FO_ONBOARDING) dispatch({ type: types.GET_FRAMES });
  }, [justDone, kind, dispatch]);

  function recordEnd() {
    logList(kind, 'complete');
    dispatch({ type: types.SET_MOBILE_ONBOARDING, payload: setFlags(onboardingKinds[kind].doneFlags) });
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: once the last step is done
  useEffect(() => {
    // Waits for isSettled and not for isComplete: with photos still uploading every step may count
    // as done, yet a failed upload would open one again.
    if (isSettled) recordEnd();
  }, [isSettled]);

  // pressFinish calls finish and then close, and the removal of the screen can call finish once
  // more through useFinishOnLeaving. A ref blocks the second call at once, where state would
  // change only with the next render.
  const isFinished = useRef(false);
  function finish() {
    if (isFinished.current) return;
    isFinished.current = true;
    recordEnd();
  }
  useFinishOnLeaving(mayFinish, finish);

  function pressFinish() {
    finish();
    close();
  }
  // Does not end the list itself. If each step is done or skipped, the listener in
  // useFinishOnLeaving can still do so as the screen goes.
  function leave() {
    close();
    logList(kind, 'close');
  }

  // A title handed to the screen wins over the default of the kind.
  const listTl = titleTl ?? listTitles[kind];
  const counter = isComplete ? (
    <NText key="all" align="center" color="grey700" tl="gifting.allStepsCompleted" />
  ) : (
    <NText key="some" align="center" color="grey700" tl="gifting.stepsCompleted" tp={{ count, total }} />
  );
  const hint = kind === NFO_ONBOARDING ? <HelpHint key="hint" /> : null;
  return (
    <View style={styles.fill}>
      <ScrollView bounces={false} contentContainerStyle={{ paddingBottom: bottom }}>
        <TodoHeader
          titleTl={isComplete ? 'onboarding.mobile.youreAllSet' : listTl}
          subtitle={count > 0 ? counter : hint}
        />
        <Animated.View layout={LinearTransition} style={styles.body}>
          {steps.map(step => {
            const Row = todoRows[step.todo];
            return <Row key={step.todo} kind={kind} {...step} />;
          })}
          <ButtonCTA
            type="extended-fab"
            size="large"
            tl="gifting.finish"
            testID="finishTodos"
            disabled={!mayFinish}
            onPress={pressFinish}
            style={styles.finish}
          />
        </Animated.View>
      </ScrollView>
      {!mustStay && <RoundCloseButton onPress={leave} style={styles.close} />}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // The rows scroll beneath it.
  close: { position: 'absolute', top: 10, left: 18, backgroundColor: color.white },
  body: { marginHorizontal: 16, marginBottom: 30 },
  finish: { marginVertical: 16 },
});
