import { StyleSheet, View } from 'react-native';
import { HomeBackground } from '@/assets/pictures/backgrounds';
import { ActionDialog } from '@/components/dialogs/ActionDialog';
import type { DialogButton } from '@/navigation/params/dialogButton';
import { config } from '@/platform/appConfig';
import { links } from '@/platform/links';
import { storePage } from '@/platform/storePage';

async function openStore() {
  const url = storePage.url(config.appStoreID, config.appID);
  if (await links.canOpen(url)) await links.open(url);
}

const buttons: readonly DialogButton[] = [
  {
    key: 'update',
    tl: 'common.updateNow',
    textColor: 'blue',
    // Without a store on the phone nothing opens, and the button can be pressed again.
    onPress: () => void openStore().catch(() => undefined),
  },
];

/** Stands in for the application while the service no longer works with this version. */
export function AppForceUpdate() {
  return (
    <View style={styles.page}>
      <HomeBackground />
      <ActionDialog descriptionTl="common.updatedVersionAvailable" buttons={buttons} dismissable={false} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
