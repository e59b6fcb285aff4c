/*
 * Lists the available languages with the current one marked and saves the one that is chosen.
 * Tapping the marked row sends nothing, and a failed save ends in the toast.
 */
import { useSelector } from 'react-redux';
import { getLanguages } from '@/i18n/languageList';
import { useSelectLanguage, useSetAccountLanguage } from '@/state/hooks';
import { useToast } from '@/state/notifications/toastHooks';
import { selectIsLocaleSpanishEnabled } from '@/state/selectors';
import { ChoiceList } from './ChoiceList';

export function LanguageSelection() {
  const current = useSelectLanguage();
  const setLanguage = useSetAccountLanguage();
  const toast = useToast();
  const languages = getLanguages(useSelector(selectIsLocaleSpanishEnabled));
  return (
    <ChoiceList
      choices={languages.map(({ code, name }) => ({ value: code, label: name }))}
      marked={current}
      onChoose={code => code !== current && setLanguage(code).catch(toast.fail)}
    />
  );
}
