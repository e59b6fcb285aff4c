/*
 * Lets the user write the greeting's text and choose its media, both kept as local state. Each
 * render joins them into a `draft`, which goes to the media box and, on the button, to the preview
 * screen as route parameters. While the draft differs from the stored greeting, a guard answers
 * leaving with the discard question.
 */
import { useState } from 'react';
import { MessageField } from '@/components/message/MessageField';
import { useDiscardGuard } from '@/components/message/useDiscardGuard';
import { WizardPage } from '@/components/wizard/WizardPage';
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import type { GreetingDraft } from '@/navigation/params/giftsRouteParams';
import { AddItem } from './AddItem';
import { useStoredGreeting } from './useDraftMedia';

type MediaChoice = Pick<GreetingDraft, 'assets' | 'removeImage'>;

/** Edits a working copy of the greeting; the preview that follows sends it. */
export function AddNewGreetings() {
  const t = useTranslate();
  const { giftId, recipientName } = useRouteParams<'AddNewGreetings'>();
  const navigation = useAppNavigation();
  const storedText = useStoredGreeting(giftId).txtLabel ?? '';
  // The stored text fills the field on the first render only; a later change in the store affects
  // `hasTxtChange` but not what the field shows.
  const [txtLabel, setTxtLabel] = useState(storedText);
  // `assets` holds a new pick, `removeImage` the wish to drop the stored media. The two setters
  // below replace the whole object, so both are never set together.
  const [choice, setChoice] = useState<MediaChoice>({ assets: [], removeImage: false });

  const draft: GreetingDraft = { giftId, txtLabel, ...choice, hasTxtChange: txtLabel !== storedText };
  // Typing a letter and deleting it again is no change. A new pick alone is one, yet the button
  // still stays disabled while the text is empty.
  const hasChanges = draft.hasTxtChange || choice.removeImage || choice.assets.length > 0;
  useDiscardGuard(hasChanges, () => navigation.navigate('DiscardGreetingMessageActionSheet', { giftId }));

  return (
    <WizardPage
      titleTl="playlists.gifting.titleGreetingsMessage"
      descriptionTl="playlists.gifting.bodyGreetingsMessage"
      descriptionStyle="footnote"
      tp={{ recipientName }}
      hasOfflineBar
      button={{
        tl: 'playlists.gifting.saveAndPreview',
        disabled: !txtLabel || !hasChanges,
        onPress: () => navigation.push('PreviewGreetings', draft),
      }}
    >
      <MessageField
        value={txtLabel}
        placeholder={t('playlists.gifting.txtAddAMessage', { recipientName })}
        onChange={setTxtLabel}
      />
      <AddItem
        draft={draft}
        onPick={assets => setChoice({ assets, removeImage: false })}
        onRemove={() => setChoice({ assets: [], removeImage: true })}
      />
    </WizardPage>
  );
}
