/*
 * Asks, after a good rating, whether to go to the store, in a dialogue that the owner opens and
 * closes through the ref. Both answers hand a callback to the handle's close, and that callback
 * leaves the screen; the blue answer also opens the store page. A request to close the dialogue
 * counts as the refusal.
 */
import type { RefObject } from 'react';
import { useTranslate } from '@/i18n/useTranslate';
import { Dialogue } from '@/kit/dialogue/Dialogue';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { config } from '@/platform/appConfig';
import { links } from '@/platform/links';
import { isIOS } from '@/platform/os';
import { storePage } from '@/platform/storePage';
import { useToast } from '@/state/notifications/toastHooks';

/** Thanks for a good rating and offers the store; either answer leaves the screen. */
export function StoreDialogue({ ref }: { ref: RefObject<ModalHandle | null> }) {
  const t = useTranslate();
  const closeScreen = useCloseScreen();
  const toast = useToast();
  const store = t(isIOS ? 'common.appStore' : 'common.playStore');
  const closeGoToStore = () => ref.current?.close(closeScreen);
  // Leaving the screen does not wait for the link. The store page is opened right after
  // closeScreen is called, and a rejected open is reported with a toast.
  const goToStore = () =>
    ref.current?.close(() => {
      closeScreen();
      links
        .open(storePage.url(config.appStoreID, config.appID))
        .catch(() => toast.say(t('common.errorOccured')));
    });
  return (
    <Dialogue ref={ref} withClose={false} onRequestClose={closeGoToStore}>
      <Dialogue.Title>{t('common.feedbackThankYou')}</Dialogue.Title>
      <Dialogue.Description>{t('common.feedbackGoToStore', { store })}</Dialogue.Description>
      <Dialogue.Action onPress={closeGoToStore}>{t('common.noThanks')}</Dialogue.Action>
      <Dialogue.Action color="blue" onPress={goToStore}>
        {t('common.sureWhyNot')}
      </Dialogue.Action>
    </Dialogue>
  );
}
