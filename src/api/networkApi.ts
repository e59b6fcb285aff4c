import i18n from '@/i18n/i18n';
import { isAndroid } from '@/platform/os';
import { permissions } from '@/platform/permissions';
import { wifiName } from '@/platform/wifiName';

async function requireLocation() {
  const status = await permissions.request('android.permission.ACCESS_FINE_LOCATION', {
    title: i18n.t('common.wifiNetwork'),
    message: i18n.t('common.weNeedYourPermissionInOrderToFindWifiNetworks'),
    buttonPositive: i18n.t('common.ok'),
  });
  if (status !== 'granted') {
    throw new Error('You will not able to retrieve Wi-Fi available networks list');
  }
}

/** Asks the phone, not the service. */
export const networkMember = {
  /** The name of the Wi-Fi network, which Android tells only to those who may know the location. */
  getWiFiSSID: async () => {
    if (isAndroid) await requireLocation();
    return wifiName.current();
  },
};
