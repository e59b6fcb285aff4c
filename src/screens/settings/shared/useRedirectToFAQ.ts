import { useSelector } from 'react-redux';
import i18n from '@/i18n/i18n';
import { useAppNavigation } from '@/navigation/navigation';
import { selectHasDigitalSuccession } from '@/state/account/appSelectors';

/** Opens the help centre; accounts with digital succession get the newer one, which explains it. */
export function useRedirectToFAQ() {
  const { navigate } = useAppNavigation();
  const isNewer = useSelector(selectHasDigitalSuccession);
  return () => navigate('WebView', { webViewUrl: i18n.t(isNewer ? 'urls.helpUrlV5' : 'urls.helpUrl') });
}
