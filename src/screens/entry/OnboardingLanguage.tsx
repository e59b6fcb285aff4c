import { useEffect } from 'react';
import { useAppNavigation } from '@/navigation/navigation';
import { pushNotifications } from '@/services/pushNotifications';
import { useAppDispatch } from '@/state/useAppDispatch';
import { LanguageList } from './LanguageList';

/** The first question on a phone whose own language is not offered. */
export function OnboardingLanguage() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  useEffect(() => pushNotifications.configure(dispatch, navigation), [dispatch, navigation]);
  return <LanguageList onChosen={() => navigation.push('Onboarding')} />;
}
