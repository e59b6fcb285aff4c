import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/state/rootState';
import { selectFrameInvite } from '@/state/selectors';
import { Bezel } from './Bezel';
import { PlaceholderScreen } from './PlaceholderScreen';

interface FrameInviteBezelModelProps {
  inviteId: number | string;
  /** Of the frame, without the space around it. */
  height?: number;
}

/** The frame that the user is invited to, bidding them welcome. */
export function FrameInviteBezelModel({ inviteId, height }: FrameInviteBezelModelProps) {
  const invitation = useSelector((state: RootState) => selectFrameInvite(state)[inviteId]);
  return (
    <Bezel model={invitation?.model} color={invitation?.color} frameMaxSize={height} style={styles.bezel}>
      <PlaceholderScreen isWelcome />
    </Bezel>
  );
}

const styles = StyleSheet.create({ bezel: { marginVertical: 28 } });
