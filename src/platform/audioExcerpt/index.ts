import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import type { PlayExcerpt } from './types';

const STATUS_EVERY_MS = 100;

export const playExcerpt: PlayExcerpt = ({ url, startMs, endMs, onBuffering }) => {
  // Whoever taps a piece wants to hear it, whatever the ring switch says.
  setAudioModeAsync({ playsInSilentMode: true }).catch(() => undefined);
  const player = createAudioPlayer({ uri: url }, { updateInterval: STATUS_EVERY_MS });
  let phase: 'loading' | 'seeking' | 'playing' | 'over' = 'loading';

  function finish() {
    if (phase === 'over') return;
    phase = 'over';
    subscription.remove();
    player.pause();
    // `remove` only takes it off the module's list; the native player lives until it is released.
    player.remove();
    player.release();
    onBuffering(false);
  }

  async function start() {
    phase = 'seeking';
    await player.seekTo(startMs / 1000, 0, 0);
    if (phase !== 'seeking') return;
    phase = 'playing';
    player.play();
  }

  const subscription = player.addListener('playbackStatusUpdate', status => {
    const isAtEnd = status.didJustFinish || (endMs > 0 && status.currentTime * 1000 >= endMs);
    if (status.error || isAtEnd) finish();
    else if (phase === 'playing') onBuffering(status.isBuffering);
    else if (phase === 'loading' && status.isLoaded) start().catch(finish);
  });
  onBuffering(true);
  return finish;
};
