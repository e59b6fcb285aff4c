import { Keyboard } from 'react-native';
import { behindLoader } from '@/components/loader/behindLoader';
import { TilesOrText, tilesOrTextAnswer, tilesOrTextValues } from '@/components/wizard/TilesOrText';
import { WizardForm } from '@/components/wizard/WizardForm';
import { dropRoutes } from '@/navigation/dropRoutes';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { useToast } from '@/state/notifications/toastHooks';
import { occasionTiles } from '../giftTiles';
import { isGiftOfWizard, useCreateGift } from './useCreateGift';
import { useGiftDetails } from './useGiftDetails';
import { requireTileOrText } from './wizardRules';

/** The checklist has slid in by then. */
const DROP_WIZARD_AFTER_MS = 300;

function dropWizard(giftId: number) {
  if (!isGiftOfWizard(giftId)) return;
  dropRoutes(
    'GiftSetupReceiver',
    'GiftSetupEmail',
    'GiftSetupTimezone',
    'GiftSetupRelationship',
    'GiftSetupOccasion',
  );
}

/** The last step: it creates a new gift and leads to the checklist. */
export function GiftSetupOccasion() {
  const { giftId, recipientName } = useRouteParams<'GiftSetupOccasion'>();
  const navigation = useAppNavigation();
  const toast = useToast();
  const { stored, save } = useGiftDetails(giftId);
  const createGift = useCreateGift();

  const create = () =>
    behindLoader(navigation, createGift).catch(failure => {
      toast.fail(failure);
      throw failure;
    });

  async function submit(values: Record<string, unknown>) {
    Keyboard.dismiss();
    await save('occasion', tilesOrTextAnswer('occasion', values));
    const checklist = giftId ? { giftId } : { giftId: await create(), doneKey: 'addDetail' as const };
    analytics.logAction('gift_setup_occasion');
    if (navigation.isFocused()) navigation.navigate('GiftSetupSteps', { ...checklist, recipientName });
    if (!giftId) setTimeout(dropWizard, DROP_WIZARD_AFTER_MS, checklist.giftId);
  }
  return (
    <WizardForm
      form="GiftSetupOccasion"
      titleTl="gifting.whatIsOccasion"
      initialValues={tilesOrTextValues('occasion', occasionTiles, stored.occasion)}
      validate={requireTileOrText('occasion')}
      onSubmit={submit}
    >
      <TilesOrText name="occasion" rows={occasionTiles} testID="tiOccasionOther" />
    </WizardForm>
  );
}
