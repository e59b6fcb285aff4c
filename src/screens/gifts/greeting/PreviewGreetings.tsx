/*
 * Shows the draft from the route parameters as a finished card and saves it on the button. `save`
 * runs `send` behind the loader, and `send` stores the draft through `saveGreeting`, then gives
 * the key with which the checklist is opened. A failure shows a toast and frees the button for
 * another try.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { behindLoader } from '@/components/loader/behindLoader';
import { WizardPage } from '@/components/wizard/WizardPage';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { occasionOf } from '@/state/gifts/giftLists';
import { useToast } from '@/state/notifications/toastHooks';
import { useCreateSelectGiftById } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { occasionPicture } from '../giftTiles';
import { GreetingCard } from './GreetingCard';
import { returnToChecklist } from './returnToChecklist';
import { saveGreeting } from './saveGreeting';
import { useDraftMedia, useStoredGreeting } from './useDraftMedia';

/** The service needs a moment before it lists what it was sent. */
const SETTLE_MS = 500;

export function PreviewGreetings() {
  const draft = useRouteParams<'PreviewGreetings'>();
  const { giftId } = draft;
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const toast = useToast();
  // Undefined while the store has no greeting for this gift; `saveGreeting` copes with that.
  const { greetingId } = useStoredGreeting(giftId);
  const { media, openMedia } = useDraftMedia(draft);
  const occasion = occasionOf(useSelector(useCreateSelectGiftById(giftId))).name?.toLowerCase();
  const [isSaving, setIsSaving] = useState(false);

  async function send() {
    // A removal is still under way at this point, so there is no wait, and the checklist opens
    // without a done key.
    if ((await saveGreeting(draft, greetingId, dispatch)) === 'removing') return undefined;
    await new Promise(done => setTimeout(done, SETTLE_MS));
    return 'addMessage' as const;
  }
  function save() {
    // Keeps a second press from saving again. After a success the flag stays set, so no new save
    // can start while the screen closes.
    if (isSaving) return;
    setIsSaving(true);
    // The checklist opens only if this screen has the focus when the save ends; a user who has
    // gone elsewhere is not pulled back.
    behindLoader(navigation, send).then(
      doneKey => navigation.isFocused() && returnToChecklist(giftId, doneKey),
      failure => {
        setIsSaving(false);
        toast.fail(failure);
      },
    );
  }
  return (
    <WizardPage
      titleTl="playlists.gifting.titleGreetingsMessage"
      descriptionTl="common.preview"
      descriptionStyle="footnote"
      hasOfflineBar
      button={{ loading: isSaving, onPress: save }}
    >
      <GreetingCard
        message={draft.txtLabel}
        media={media}
        OccasionPicture={occasionPicture(value => value.toLowerCase() === occasion)}
        onPressMedia={openMedia}
      />
    </WizardPage>
  );
}
