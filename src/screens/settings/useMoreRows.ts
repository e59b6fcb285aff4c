import { useSelector, useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import i18n, { type TextKey } from '@/i18n/i18n';
import { getLanguages } from '@/i18n/languageList';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { type Navigation, useAppNavigation } from '@/navigation/navigation';
import type { RouteName } from '@/navigation/routeParams';
import { hasScreen } from '@/navigation/routesWithoutScreen';
import type { RootState } from '@/state/rootState';
import { selectIsLocaleSpanishEnabled, selectUserLocation } from '@/state/selectors';
import { resyncApp } from './resyncApp';

export interface MoreRow {
  tl: TextKey;
  icon: GlyphName;
  /** Leads to a page of the web. */
  checkConnection?: boolean;
  onPress: () => void;
}

interface MoreGroup {
  titleTl?: TextKey;
  rows: readonly MoreRow[];
}

/** Until the settings have their page, the language is chosen from a sheet. */
function openLanguages({ navigate }: Navigation, { dispatch, getState }: AppStore) {
  navigate('BottomSheet', {
    titleTl: 'common.language',
    buttons: getLanguages(selectIsLocaleSpanishEnabled(getState())).map(({ name, code, locale }) => ({
      key: code,
      text: name,
      testID: `language-${code}`,
      accessibilityRole: 'radio' as const,
      'aria-checked': code === i18n.currentLocale(),
      ...(code === i18n.currentLocale() && { textColor: 'blue' as const }),
      onPress(close) {
        close();
        dispatch({ type: types.SET_LANGUAGE_SETTING, payload: { locale: code } });
        // Otherwise the account would bring its old language back at the next return to the application.
        dispatch({ type: types.SUBMIT_CHANGE_USER_SETTINGS, payload: { data: { locale } } });
      },
    })),
  });
}

type AppStore = ReturnType<typeof useStore<RootState, Action>>;

/** The rows of the last tab in their groups; rows whose page is still to come are left out, and empty groups too. */
export function useMoreRows(): readonly MoreGroup[] {
  const navigation = useAppNavigation();
  const store = useStore<RootState, Action>();
  const hasPrints = useSelector(selectUserLocation) === 'United States';

  const page = (tl: TextKey, icon: GlyphName, name: RouteName, isOffered = true): MoreRow[] =>
    isOffered && hasScreen(name) ? [{ tl, icon, onPress: () => navigation.returnTo(name) }] : [];
  const webPage = (tl: TextKey, address: TextKey): MoreRow => ({
    tl,
    icon: 'information-circle',
    checkConnection: true,
    onPress: () => navigation.navigate('WebView', { webViewUrl: i18n.t(address) }),
  });
  const language: MoreRow = {
    tl: 'common.language',
    icon: 'gear',
    onPress: () => openLanguages(navigation, store),
  };
  const groups: MoreGroup[] = [
    {
      rows: [
        ...page('subscription.membership', 'lumora', 'Usage'),
        ...page('common.yourProfile', 'profile', 'ProfileScreen'),
        ...page('common.settings', 'gear', 'AccountSettings'),
        ...(hasScreen('AccountSettings') ? [] : [language]),
        ...page('friends.Friends', 'friends', 'Friends'),
      ],
    },
    {
      titleTl: 'common.forLoveOnes',
      rows: [
        ...page('common.preloadGiftPhotos', 'gift', 'GiftSetupReceiver'),
        ...page('common.getDiscounts', 'shopping-bag', 'GiftPrints', hasPrints),
      ],
    },
    {
      titleTl: 'common.support',
      rows: [
        ...page('common.tips', 'question', 'Tips'),
        ...page('common.giveUsFeedback', 'edit', 'Feedback'),
        { tl: 'common.resyncApp', icon: 'sync', onPress: () => resyncApp(navigation, store) },
      ],
    },
    {
      titleTl: 'common.legal',
      rows: [
        webPage('users.termsOfService', 'urls.tosUrl'),
        webPage('common.privacyPolicy', 'urls.privacyUrl'),
        ...page('users.deleteYourAccount', 'trash', 'DeleteAccount', !hasScreen('ProfileScreen')),
      ],
    },
  ];
  return groups.filter(({ rows }) => rows.length > 0);
}
