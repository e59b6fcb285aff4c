/*
 * Lets the host write the cover message and hands it to the preview through the route params.
 * Nothing is saved here: the text lives in local state, seeded from the stored message, while the
 * picked assets and the mode are passed along unchanged.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { MessageField } from '@/components/message/MessageField';
import { useDiscardGuard } from '@/components/message/useDiscardGuard';
import { WizardPage } from '@/components/wizard/WizardPage';
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';

export function EventAlbumCoverMessage() {
  const t = useTranslate();
  const { eventId, exportAssets, eventDetails, mode } = useRouteParams<'EventAlbumCoverMessage'>();
  const { navigate, push } = useAppNavigation();
  const stored = eventDetails?.coverMessage ?? '';
  const [message, setMessage] = useState(stored);
  // The guard depends on the difference from the stored text, not on typing: adding a letter and
  // deleting it again leaves nothing to discard.
  useDiscardGuard(message !== stored, () =>
    navigate('DiscardAlbumCoverMessageActionSheet', { eventId, mode }),
  );

  function preview() {
    Keyboard.dismiss();
    push('EventAlbumCoverPreview', { eventId, message, exportAssets, mode });
  }
  return (
    <WizardPage
      titleTl="events.coverMessage"
      descriptionTl="events.coverMessageBody"
      button={{
        tl: mode === 'edit' ? 'common.updateNow' : 'common.next',
        disabled: !message,
        onPress: preview,
      }}
    >
      <MessageField
        value={message}
        placeholder={t('events.coverMessageSample')}
        onChange={setMessage}
        repeatsToasts
      />
    </WizardPage>
  );
}
