/*
 * Asks for a language during the first start and sets up push notifications while it is mounted.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import { pushNotifications } from '@/listeners/pushNotifications';
import { useAppNavigation } from '@/navigation/navigation';
import type { RootState } from '@/state/rootState';
import { LanguageList } from './LanguageList';

/** The first question on a phone whose own language is not offered. */
export function OnboardingLanguage() {
  const store = useStore<RootState, Action>();
  const navigation = useAppNavigation();
  // The result of configure is handed to React as the effect's cleanup, so keep the short arrow
  // form.
  useEffect(() => pushNotifications.configure(store, navigation), [store, navigation]);
  // Pushed, not replaced: going back from the welcome screens leads to this question again.
  return <LanguageList onChosen={() => navigation.push('Onboarding')} />;
}
