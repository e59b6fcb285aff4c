/*
 * Opens the language list from the login and returns there after a choice.
 */
import { useAppNavigation } from '@/navigation/navigation';
import { LanguageList } from './LanguageList';

export function LoginLanguageSelector() {
  const { returnTo } = useAppNavigation();
  return <LanguageList onChosen={() => returnTo('Login')} />;
}
