import NetInfo from '@react-native-community/netinfo';

NetInfo.configure({
  // Its own requests go to a public URL; reachability is asked for through `ping` instead.
  reachabilityShouldRun: () => false,
});

export { NetInfo };
