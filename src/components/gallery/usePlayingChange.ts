import { useEventListener } from 'expo';
import type { VideoPlayer } from 'expo-video';

/**
 * Hears when the player stops or goes on by itself: the system stops it for a call, without its headphones and when
 * the user leaves, and only Android starts it again. A wait for more data is no stop.
 */
export function usePlayingChange(player: VideoPlayer, onChange: (isPlaying: boolean) => void) {
  useEventListener(player, 'playingChange', ({ isPlaying }) => {
    // An event may be older than the last press.
    if (player.playing === isPlaying && player.status !== 'loading') onChange(isPlaying);
  });
}
