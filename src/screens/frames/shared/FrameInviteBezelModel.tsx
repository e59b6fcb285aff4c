import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/state/rootState';
import { selectFrameInvite } from '@/state/selectors';
import { Bezel } from './Bezel';
import { PlaceholderScreen } from './PlaceholderScreen';

/** The frame that the user is invited to, bidding them welcome. */
export function FrameInviteBezelModel({ inviteId }: { inviteId: number | string }) {
  const invitation = useSelector((state: RootState) => selectFrameInvite(state)[inviteId]);
  return (
    <Bezel model={invitation?.model} color={invitation?.color} style={styles.bezel}>
      <PlaceholderScreen isWelcome />
    </Bezel>
  );
}

const styles = StyleSheet.create({ bezel: { marginVertical: 28 } });
