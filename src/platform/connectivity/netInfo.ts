import NetInfo from '@react-native-community/netinfo';

NetInfo.configure({
  // Its own requests go to a public URL; reachability is asked for through `ping` instead.
  reachabilityShouldRun: () => false,
  // iOS tells the name of the Wi-Fi network only when asked to.
  shouldFetchWiFiSSID: true,
});

export { NetInfo };
