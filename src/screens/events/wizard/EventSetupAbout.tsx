/*
 * Introduces event albums and leads into the setup wizard, for a new event as well as for an
 * edited one. It looks up the stored details of the event and merges them into the route
 * parameters, from which the following pages take their initial values.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { EventEmptyIllustration } from '@/assets/pictures/emptyIllustrations';
import { NText } from '@/components/text/NText';
import { WizardPage } from '@/components/wizard/WizardPage';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { useCreateSelectEventDetailsByEventHostId } from '@/state/selectors';

export function EventSetupAbout() {
  const params = useRouteParams<'EventSetupAbout'>();
  const { navigate } = useAppNavigation();
  // Without an event id in the route, the lookup is made with 0.
  const stored = useSelector(useCreateSelectEventDetailsByEventHostId({ eventId: params.eventId ?? 0 }));
  return (
    <WizardPage
      titleTl="events.aboutEventAlbums"
      button={{
        tl: params.mode === 'edit' ? 'events.editSetupEvent' : 'events.setupEvent',
        // Stored details are spread last, so they win over route parameters of the same name.
        // Later pages prefill from this merged object, for example from name, startAt and address.
        onPress: () => navigate('EventSetupOccasion', { ...params, ...stored }),
      }}
    >
      <NText
        text="Add details here about event albums and the setup process"
        typeScale="bodySmall"
        align="center"
      />
      <View aria-hidden style={styles.picture}>
        <EventEmptyIllustration width={220} height={220} />
      </View>
    </WizardPage>
  );
}

const styles = StyleSheet.create({ picture: { alignItems: 'center', marginTop: 48 } });
