/*
 * Builds the groups of rows for the More screen as plain data: a text key, an icon and what a
 * press does. Two rows depend on the store, prints on the user's location and digital succession
 * on its selector, and they are left out of the list when they do not apply. Most handlers
 * navigate to a page; the others open the shop, the help or a web page, or start a resync.
 */
import type { ReactElement } from 'react';
import { useSelector, useStore } from 'react-redux';
import { LegalSVG, TipsIcon } from '@/assets/pictures/smallPictures';
import { termsPageScript } from '@/components/webPage/termsPageScript';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { type OpenPage, useAppNavigation } from '@/navigation/navigation';
import { isWebUrl } from '@/platform/links/webUrl';
import { isAndroid } from '@/platform/os';
import { selectHasDigitalSuccession } from '@/state/account/appSelectors';
import type { RootState } from '@/state/rootState';
import { selectUserLocation } from '@/state/selectors';
import { resyncApp } from '../resyncApp';
import { useRedirectToFAQ } from '../shared/useRedirectToFAQ';
import { useOpenShop } from '../shop/useOpenShop';

export interface MoreRow {
  /**
   * More uses this key as the React key and in the test ID, so it must be unique within its group
   * and should not recur in another.
   */
  tl: TextKey;
  icon: GlyphName | ReactElement;
  onPress: () => void;
}

interface MoreGroup {
  /**
   * Left out for the first group, which then has no heading.
   */
  titleTl?: TextKey;
  rows: readonly MoreRow[];
}

/** The rows of the last tab in their groups. */
export function useMoreRows(): readonly MoreGroup[] {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const store = useStore<RootState, Action>();
  // An exact match on the text: any other spelling, or no location, hides the prints row.
  const hasPrints = useSelector(selectUserLocation) === 'United States';
  const hasSuccession = useSelector(selectHasDigitalSuccession);
  const redirectToFAQ = useRedirectToFAQ();
  const openShop = useOpenShop();

  const row = (tl: TextKey, icon: MoreRow['icon'], onPress: () => void): MoreRow => ({ tl, icon, onPress });
  // Returns a handler, so navigation happens at the press and not while the list is built.
  const page = (name: OpenPage) => () => navigation.returnTo(name);
  const openSuccession = () =>
    navigation.returnTo('DigitalSuccession', {
      // The screen receives this function as a parameter; the action is dispatched when the
      // function is called, not when the screen opens.
      onPressMore: () => store.dispatch({ type: types.SHOW_DS_ACTIONS, payload: true }),
      disableMoreButton: true,
    });
  const openTerms = () =>
    navigation.returnTo('WebView', {
      webViewUrl: t('urls.tosUrl'),
      injectedJavaScript: termsPageScript('10px 10px 50px'),
      // Messages from the terms page are taken as links. One that is not a web URL is ignored, and
      // the others are pushed as another WebView, so that going back returns to the terms.
      onMessage: link => isWebUrl(link) && navigation.push('WebView', { webViewUrl: link }),
      additionalStyle: { marginTop: isAndroid ? -30 : 0 },
    });
  const openPrivacy = () => navigation.returnTo('WebView', { webViewUrl: t('urls.privacyUrl') });

  return [
    {
      rows: [
        row('subscription.membership', 'lumora', page('Usage')),
        row('common.yourProfile', 'profile', page('ProfileScreen')),
        row('common.settings', 'gear', page('AccountSettings')),
        row('friends.Friends', 'friends', page('Friends')),
      ],
    },
    {
      titleTl: 'common.forLoveOnes',
      rows: [
        row('common.preloadGiftPhotos', 'gift', page('GiftSetupReceiver')),
        ...(hasPrints ? [row('common.getDiscounts', 'shopping-bag', page('GiftPrints'))] : []),
        row('common.shopFrames', 'cart', openShop),
      ],
    },
    {
      titleTl: 'common.support',
      rows: [
        row('common.tips', <TipsIcon />, page('Tips')),
        row('common.helpCenter', 'question', redirectToFAQ),
        row('common.giveUsFeedback', 'edit', page('Feedback')),
        row('common.resyncApp', 'sync', () => resyncApp(navigation, store)),
        ...(hasSuccession ? [row('common.digitalSuccession', 'digital-succession', openSuccession)] : []),
      ],
    },
    {
      titleTl: 'common.legal',
      rows: [
        row('users.termsOfService', <LegalSVG />, openTerms),
        row('common.privacyPolicy', <LegalSVG />, openPrivacy),
      ],
    },
  ];
}
