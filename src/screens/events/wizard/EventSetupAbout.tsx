import { useSelector } from 'react-redux';
import { NText } from '@/components/text/NText';
import { WizardPage } from '@/components/wizard/WizardPage';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { useCreateSelectEventDetailsByEventHostId } from '@/state/selectors';

export function EventSetupAbout() {
  const params = useRouteParams<'EventSetupAbout'>();
  const { navigate } = useAppNavigation();
  const stored = useSelector(useCreateSelectEventDetailsByEventHostId({ eventId: params.eventId ?? 0 }));
  return (
    <WizardPage
      titleTl="events.aboutEventAlbums"
      button={{
        tl: params.mode === 'edit' ? 'events.editSetupEvent' : 'events.setupEvent',
        onPress: () => navigate('EventSetupOccasion', { ...params, ...stored }),
      }}
    >
      <NText
        text="Add details here about event albums and the setup process"
        typeScale="bodySmall"
        align="center"
      />
    </WizardPage>
  );
}
