import { useSelector } from 'react-redux';
import { getLanguages } from '@/i18n/languageList';
import { useSelectLanguage, useSetAccountLanguage, useShowToastError } from '@/state/hooks';
import { selectIsLocaleSpanishEnabled } from '@/state/selectors';
import { ChoiceList } from './ChoiceList';

export function LanguageSelection() {
  const current = useSelectLanguage();
  const setLanguage = useSetAccountLanguage();
  const showFailure = useShowToastError();
  const languages = getLanguages(useSelector(selectIsLocaleSpanishEnabled));
  return (
    <ChoiceList
      choices={languages.map(({ code, name }) => ({ value: code, label: name }))}
      marked={current}
      onChoose={code => code !== current && setLanguage(code).catch(showFailure)}
    />
  );
}
