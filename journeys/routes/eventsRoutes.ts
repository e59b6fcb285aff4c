/*
 * Builds the parameters of the event screens around one seeded event, "Walter's 80th". Screens of
 * an existing event get its id, and the wizard steps get its details as if they had been typed in.
 */
import { ofEvent, type RouteSamples, type Seeded } from './seeded';

const birthday = ({ event }: Seeded) => event("Walter's 80th");
/**
 * The wizard's title field is eventTitle, so the name is handed over a second time under that key.
 */
const inWizard = (seeded: Seeded) => ({
  ...birthday(seeded).details,
  eventTitle: birthday(seeded).details.name,
});

export const eventsRoutes: RouteSamples = {
  EventAlbumCoverMessage: seeded => ({ ...ofEvent(seeded), eventDetails: birthday(seeded).details }),
  EventAlbumCoverPreview: seeded => ({ ...ofEvent(seeded), message: birthday(seeded).details.coverMessage }),
  EventContributorItems: seeded => {
    // With an empty guest list both guest fields below become undefined; nothing throws.
    const [guest] = birthday(seeded).guests;
    return { ...ofEvent(seeded), email: guest?.email, eventGuestId: guest?.id };
  },
  EventContributors: ofEvent,
  EventContributorsAlbum: ofEvent,
  EventQRCode: seeded => ({
    ...birthday(seeded).details,
    qrCodeUrl: `${seeded.origin}/qr-code?data=${seeded.origin}`,
  }),
  EventSchedulePicker: () => ({ title: 'events.bstDateTime' }),
  EventSetupAlbumSecurity: inWizard,
  EventSetupLocation: inWizard,
  EventSetupSteps: ofEvent,
  EventSetupTitle: inWizard,
  HourPicker: () => ({ hour: '18', minute: '30' }),
};
