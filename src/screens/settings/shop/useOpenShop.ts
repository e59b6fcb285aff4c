/*
 * Turns a press into a signed-in visit to the web shop: it fetches the secret, builds the sign-in
 * URL from the profile and hands it to the browser. The URL is built anew for every visit, since
 * it carries its time of creation.
 */
import { useSelector } from 'react-redux';
import i18n from '@/i18n/i18n';
import { useGuardedPress } from '@/kit/press/pressGuards';
import { analytics } from '@/platform/analytics';
import { config } from '@/platform/appConfig';
import { links } from '@/platform/links';
import { shopSecret } from '@/platform/shopSecret';
import { useToast } from '@/state/notifications/toastHooks';
import { selectUserProfile } from '@/state/selectors';
import { generateMultipassUrl, multipassCustomer } from './generateMultipassUrl';

/** Opens the web shop in the system's browser, with the user signed in. */
export function useOpenShop() {
  const profile = useSelector(selectUserProfile);
  const toast = useToast();

  async function openShop() {
    const secret = await shopSecret();
    const { shopSignIn: signInUrl, giftShop } = config.urls;
    // Without the secret or the sign-in address no URL can be built, so the user sees an error and
    // nothing is logged as a visit.
    if (!secret || !signInUrl) return toast.fail(i18n.t('common.errorOccured'));
    const url = generateMultipassUrl(multipassCustomer(profile ?? {}, giftShop), { secret, signInUrl });
    analytics.logAction('web_printshop_button');
    // The failure would name the URL.
    links.openWebPage(url).catch(() => undefined);
  }
  return useGuardedPress(openShop, { wait: 800, restarts: false });
}
