import { afterClosing } from '@/components/dialogs/afterClosing';
import { frontNavigation } from '@/navigation/navigation';
import { config } from '@/platform/appConfig';
import { mailComposer } from '@/platform/mailComposer';

// Without a mail application there is nothing more to offer: the sheet has shown the address.
const writeToSupport = () => void mailComposer.compose({ to: [config.supportEmail] }).catch(() => undefined);

/** The sheet with the support address; it closes back to whatever screen opened it. */
export const GetHelp = {
  open: () =>
    frontNavigation.navigate('BottomSheet', {
      buttons: [
        {
          testID: 'SupportEmail',
          text: config.supportEmail,
          textColor: 'blue',
          onPress: afterClosing(writeToSupport),
        },
      ],
    }),
};
