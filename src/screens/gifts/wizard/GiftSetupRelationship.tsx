import { Keyboard } from 'react-native';
import { TilesOrText, tilesOrTextAnswer, tilesOrTextValues } from '@/components/wizard/TilesOrText';
import { WizardForm } from '@/components/wizard/WizardForm';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { relationshipTiles } from '../giftTiles';
import { useGiftDetails } from './useGiftDetails';
import { requireTileOrText } from './wizardRules';

export function GiftSetupRelationship() {
  const { giftId, recipientName } = useRouteParams<'GiftSetupRelationship'>();
  const navigation = useAppNavigation();
  const { stored, save } = useGiftDetails(giftId);

  async function submit(values: Record<string, unknown>) {
    Keyboard.dismiss();
    await save('relationship', tilesOrTextAnswer('relationship', values), 'GiftSetupRelationship');
    analytics.logAction('gift_setup_relationship');
    if (navigation.isFocused()) navigation.navigate('GiftSetupOccasion', { giftId, recipientName });
  }
  return (
    <WizardForm
      form="GiftSetupRelationship"
      titleTl="gifting.whatIsRelationship"
      tp={{ recipientName }}
      initialValues={tilesOrTextValues('relationship', relationshipTiles, stored.relationship)}
      validate={requireTileOrText('relationship')}
      onSubmit={submit}
    >
      <TilesOrText name="relationship" rows={relationshipTiles} testID="tiRelationshipOther" />
    </WizardForm>
  );
}
