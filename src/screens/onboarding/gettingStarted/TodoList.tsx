import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { RoundCloseButton } from '@/components/buttons/RoundCloseButton';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import { ADD_PHOTO_TODO, FO_ONBOARDING, NFO_ONBOARDING, type OnboardingKind } from '@/core/featureConstants';
import type { TextKey } from '@/i18n/i18n';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { onboardingKinds, setFlags } from '@/screens/onboarding/tooltips/onboardingKinds';
import type { RootState } from '@/state/rootState';
import { selectIsTodoDone } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { HelpHint } from './HelpHint';
import { listTitles } from './listTitles';
import { logList } from './logList';
import { TodoHeader } from './TodoHeader';
import { todoRows } from './todoRows';
import { useFinishOnLeaving } from './useFinishOnLeaving';
import { useJustDone } from './useJustDone';
import { selectIsOnboardingUploading } from './useOnboardingUpload';
import { useStay } from './useStay';
import { useTodoProgress } from './useTodoProgress';

interface TodoListProps {
  kind: OnboardingKind;
  onboardingKey: string | readonly string[] | undefined;
  titleTl: TextKey | undefined;
}

/** People with a list of their own begin with their first photo; nothing else here makes sense before it. */
function useNeedsPhoto(kind: OnboardingKind, justDone: readonly string[]) {
  const hasPhoto = useSelector(
    (state: RootState) => selectIsTodoDone(state, ADD_PHOTO_TODO) || selectIsOnboardingUploading(state),
  );
  const isOwnList = kind === FO_ONBOARDING || kind === NFO_ONBOARDING;
  return isOwnList && !hasPhoto && !justDone.includes(ADD_PHOTO_TODO);
}

export function TodoList({ kind, onboardingKey, titleTl }: TodoListProps) {
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const justDone = useJustDone(onboardingKey);
  const { todos, count, total, isComplete, isKnown, mayFinish } = useTodoProgress(kind, justDone);
  const mustStay = useNeedsPhoto(kind, justDone);
  useStay(mustStay);

  useEffect(() => {
    if (justDone.length === 0) return;
    dispatch({ type: types.GET_USER_PROFILE });
    dispatch({ type: types.GET_PLAYLISTS });
    if (kind === FO_ONBOARDING) dispatch({ type: types.GET_FRAMES });
  }, [justDone, kind, dispatch]);

  const isRecorded = useRef(false);
  function recordEnd() {
    if (isRecorded.current) return;
    isRecorded.current = true;
    logList(kind, 'complete');
    dispatch({ type: types.SET_MOBILE_ONBOARDING, payload: setFlags(onboardingKinds[kind].doneFlags) });
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: once the last step is done
  useEffect(() => {
    if (isKnown) recordEnd();
  }, [isKnown]);
  useFinishOnLeaving(mayFinish, recordEnd);

  function finish() {
    recordEnd();
    close();
  }
  function leave() {
    logList(kind, 'close');
    close();
  }

  const listTl = titleTl ?? listTitles[kind];
  const steps = isComplete ? (
    <NText key="all" align="center" color="grey700" tl="gifting.allStepsCompleted" />
  ) : (
    <NText key="some" align="center" color="grey700" tl="gifting.stepsCompleted" tp={{ count, total }} />
  );
  const hint = kind === NFO_ONBOARDING ? <HelpHint key="hint" /> : null;
  return (
    <>
      <TodoHeader
        titleTl={isComplete ? 'onboarding.mobile.youreAllSet' : listTl}
        subtitle={count > 0 ? steps : hint}
      />
      {!mustStay && <RoundCloseButton onPress={leave} style={styles.close} />}
      <View style={styles.body}>
        {todos.map(todo => {
          const Row = todoRows[todo];
          return <Row key={todo} kind={kind} isJustDone={justDone.includes(todo)} />;
        })}
        <ButtonCTA
          type="extended-fab"
          size="large"
          tl="gifting.finish"
          testID="finishTodos"
          disabled={!mayFinish}
          onPress={finish}
          style={styles.finish}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  close: { position: 'absolute', top: 10, left: 18 },
  body: { marginHorizontal: 16, marginBottom: 30 },
  finish: { marginVertical: 16 },
});
