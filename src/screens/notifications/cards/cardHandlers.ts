/*
 * Turns what a user does with a card into marketing events, followed links, copied codes and the
 * action that closes it. pressCard is a plain function, while the others are hooks that return a
 * handler, because they need the toast or the dispatch. The custom events share
 * createBrazeEventProperties, and impressions or dismissals are logged only for a card with an id.
 */
import * as types from '@/core/actionTypes';
import type { ContentCard } from '@/core/records/notificationRecords';
import i18n from '@/i18n/i18n';
import { followUrl } from '@/listeners/incomingLinks';
import { clipboard } from '@/platform/clipboard';
import { marketing } from '@/platform/marketing';
import { useToast } from '@/state/notifications/toastHooks';
import { useAppDispatch } from '@/state/useAppDispatch';

type Card = ContentCard | undefined;

/** Names the campaign of a card in its events; `value` tells the buttons of one card apart. */
function createBrazeEventProperties(data: Card, value = ''): Record<string, string> {
  // Empty entries are dropped: a canvas 'a' and the button '1' alone give { canvas: 'a', value:
  // '1' }.
  const { canvas = '', variant = '', card = '' } = data?.extras ?? {};
  return Object.fromEntries(Object.entries({ canvas, variant, card, value }).filter(([, text]) => text));
}

/** The screen of a card finds its picture and title by the id. */
const deeplinkUrl = (id: string, link: string) =>
  followUrl(link.includes('://brazecontent/params') ? `${link}&&id=${encodeURIComponent(id)}` : link);

/**
 * The click is logged in any case, but a link is followed only if the card has an id as well.
 */
export function pressCard(card: Card, link: string | undefined) {
  if (card?.id) marketing.logContentCardImpression(card.id);
  marketing.logCustomEvent('card_click', createBrazeEventProperties(card));
  if (card?.id && link) deeplinkUrl(card.id, link);
}

export function useCopyCode() {
  const toast = useToast();
  return (code: string) => {
    clipboard.setText(code);
    toast.say(i18n.t('common.codeCopied'));
  };
}

export function useBrazeButtonPress(card: Card) {
  const copyCode = useCopyCode();
  return (button: '1' | '2') => {
    // For button '2' the computed key reads the extra `button-2-url`.
    const { code, [`button-${button}-url`]: link } = card?.extras ?? {};
    marketing.logCustomEvent('card_button-click', createBrazeEventProperties(card, button));
    if (card?.id) marketing.logContentCardImpression(card.id);
    // A button without a link ends here, with its press already logged.
    if (!link) return;
    if (code) copyCode(code);
    deeplinkUrl(card?.id ?? '', link);
  };
}

export function useBrazeDismiss(card: Card) {
  const dispatch = useAppDispatch();
  return () => {
    dispatch({ type: types.CLOSE_AD_BANNER, payload: { banner: card?.id ?? '' } });
    marketing.logCustomEvent('card_dismissed', createBrazeEventProperties(card));
    if (card?.id) marketing.logContentCardDismissed(card.id);
  };
}
