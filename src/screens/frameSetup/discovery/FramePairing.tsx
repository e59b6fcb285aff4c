import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useHardwareBack } from '@/components/useHardwareBack';
import { useLastPress } from '@/components/useLastPress';
import * as types from '@/core/actionTypes';
import type { DiscoveredFrame } from '@/core/records/frameSpecRecords';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { GetHelp } from '@/screens/settings/shared/GetHelp';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected, selectLanguageCode } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { FoundFrames } from './FoundFrames';
import { NothingFound } from './NothingFound';
import { Searching } from './Searching';
import { useFrameSearch } from './useFrameSearch';

const BURST_MS = 500;

/** Some phones answer "error" where they cannot tell the name. */
const selectWifiName = ({ app }: RootState) => (app.ssid === 'error' ? '' : app.ssid);

function openHelp() {
  GetHelp.open();
  analytics.logEvent('open_pairing_help');
}

export function FramePairing() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { frames, isSearching, search } = useFrameSearch();
  const ssid = useSelector(selectWifiName);
  const isConnected = useSelector(selectIsConnected);
  const languageCode = useSelector(selectLanguageCode);
  const toast = useToast();
  const sayOffline = useLastPress(toast.offline, BURST_MS);
  useHardwareBack(useLastPress(navigation.goBack, BURST_MS));
  useEffect(
    () => navigation.setParams({ onPressHelp: openHelp, hide: isSearching }),
    [navigation, isSearching],
  );

  function pairFrame(frame?: DiscoveredFrame) {
    if (!isConnected) return sayOffline();
    const serial = frame?.serial ?? '';
    const modelName = frame?.locales ? frame.locales[languageCode] : (frame?.modelName ?? '');
    const resolve = (webViewUrl: string) => {
      // The second tap of a double tap finds the screen open.
      if (!navigation.isFocused()) return;
      navigation.push('FramePairingWebView', { webViewUrl, serial, modelName, disableBackButton: true });
    };
    dispatch({ type: types.GET_PAIRING_WEBAPP_URL, payload: { serial, resolve } });
  }

  return (
    <View style={styles.page}>
      {frames.length > 0 ? (
        <FoundFrames frames={frames} onPair={pairFrame} onSearch={search} />
      ) : isSearching ? (
        <Searching ssid={ssid} />
      ) : (
        <NothingFound ssid={ssid} onSearch={search} onEnterSerial={() => pairFrame()} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.white } });
