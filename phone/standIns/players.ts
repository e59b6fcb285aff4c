import type { AudioStatus } from 'expo-audio';
import { type AppStateStatus, Platform } from 'react-native';
import { device, noted, subscribe } from './device';

/** Plays nothing. Like the native ones, it does what it is told a moment later. */
class Player {
  playing = false;
  currentTime = 0;
  duration = 0;
  status = 'idle';
  isReleased = false;
  private wasStopped = false;

  constructor(private readonly kind: string) {
    subscribe<AppStateStatus>('appState.change', status => this.follow(status));
  }

  play = () => {
    this.order('play');
    setTimeout(() => this.turn(true));
  };
  pause = () => {
    this.order('pause');
    setTimeout(() => this.turn(false));
  };
  replace = (source: unknown) => this.order('replace', source);
  replaceAsync = async (source: unknown) => this.order('replace', source);
  seekTo = async (seconds: number) => this.order('seekTo', seconds);
  addListener = (event: string, listener: (value: unknown) => void) =>
    subscribe(`${this.kind}.${event}`, listener);
  removeListener() {}
  remove = () => this.order('remove');
  release = () => {
    this.isReleased = true;
  };

  private turn(isPlaying: boolean) {
    if (this.playing === isPlaying || this.isReleased) return;
    this.playing = isPlaying;
    device.events.emit(`${this.kind}.playingChange`, { isPlaying });
  }

  /** Videos stop when the user leaves; only Android's go on at the return. */
  private follow(status: AppStateStatus) {
    if (this.kind !== 'video' || this.isReleased) return;
    if (status === 'background') {
      this.wasStopped = this.playing;
      this.turn(false);
    } else if (status === 'active' && this.wasStopped && Platform.OS === 'android') this.turn(true);
  }

  private order(name: string, ...values: unknown[]) {
    noted(`${this.kind}.${name}`)(...values);
  }
}

/** All else, properties too, is asked of the native half, which is gone once the player is released. */
const OF_THE_SCRIPT = new Set<string | symbol>(['addListener', 'removeListener', 'release']);

function makePlayer(kind: string) {
  const made = new Player(kind);
  const refuseIfReleased = (name: string | symbol) => {
    if (made.isReleased && typeof name === 'string' && !OF_THE_SCRIPT.has(name)) {
      throw new Error(`"${name}" of a released ${kind} player was used`);
    }
  };
  return new Proxy(made, {
    get(player, name) {
      refuseIfReleased(name);
      return Reflect.get(player, name);
    },
    set(player, name, value) {
      refuseIfReleased(name);
      return Reflect.set(player, name, value);
    },
  });
}

/** The packages' own hook decides when a player is released. */
const { useReleasingSharedObject } = jest.requireActual('expo-modules-core');
const usePlayer = (kind: string, source: unknown, setUp?: (player: Player) => void): Player =>
  useReleasingSharedObject(() => {
    const player = makePlayer(kind);
    setUp?.(player);
    return player;
  }, [JSON.stringify(source)]);

export const video = {
  VideoView: 'VideoView',
  createVideoPlayer: () => makePlayer('video'),
  useVideoPlayer: (source: unknown, setUp?: (player: Player) => void) => usePlayer('video', source, setUp),
};

/** Lets the audio players report as native ones do. */
export const reportAudioStatus = (status: Partial<AudioStatus>) =>
  void device.events.emit('audio.playbackStatusUpdate', { currentTime: 0, error: null, ...status });

export const audio = {
  createAudioPlayer: () => makePlayer('audio'),
  useAudioPlayer: (source: unknown) => usePlayer('audio', source),
  useAudioPlayerStatus: ({ playing, currentTime, duration }: Player) => ({
    playing,
    currentTime,
    duration,
    isLoaded: true,
    didJustFinish: false,
  }),
  setAudioModeAsync: async (mode: object) => noted('audio.setMode')(mode),
};
