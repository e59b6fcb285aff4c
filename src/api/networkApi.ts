import i18n from '@/i18n/i18n';
import { isIOS } from '@/platform/os';
import { permissions } from '@/platform/permissions';
import type { PermissionCode } from '@/platform/permissions/types';
import { wifiName } from '@/platform/wifiName';

/** Android 12 passes over a request for the exact position alone. */
const placePermissions: PermissionCode[] = isIOS
  ? ['ios.permission.LOCATION_WHEN_IN_USE']
  : ['android.permission.ACCESS_FINE_LOCATION', 'android.permission.ACCESS_COARSE_LOCATION'];

async function requireLocation() {
  const reason = {
    title: i18n.t('common.wifiNetwork'),
    message: i18n.t('common.weNeedYourPermissionInOrderToFindWifiNetworks'),
  };
  const [exact] = Object.values(await permissions.requestMultiple(placePermissions, reason));
  if (exact !== 'granted') {
    throw new Error('You will not able to retrieve Wi-Fi available networks list');
  }
}

/** Asks the phone, not the service. */
export const networkMember = {
  /** The name of the Wi-Fi network, which phones tell only to those who may know where they are. */
  getWiFiSSID: async () => {
    await requireLocation();
    return wifiName.current();
  },
};
