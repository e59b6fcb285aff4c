import type { AudioStatus } from 'expo-audio';
import { useEffect, useState } from 'react';
import { type AppStateStatus, Platform } from 'react-native';
import { device, noted, subscribe } from './device';

/** Plays nothing. Like the native ones, it must not be touched once its hook has released it. */
class Player {
  playing = false;
  currentTime = 0;
  duration = 0;
  status = 'idle';
  private isReleased = false;
  private wasStopped = false;

  constructor(private readonly kind: string) {
    subscribe<AppStateStatus>('appState.change', status => this.follow(status));
  }

  play() {
    this.order('play');
    this.turn(true);
  }
  pause() {
    this.order('pause');
    this.turn(false);
  }
  replace = (source: unknown) => this.order('replace', source);
  replaceAsync = async (source: unknown) => this.order('replace', source);
  seekTo = async (seconds: number) => this.order('seekTo', seconds);
  addListener = (event: string, listener: (value: unknown) => void) =>
    subscribe(`${this.kind}.${event}`, listener);
  removeListener() {}
  remove = () => this.order('remove');
  release() {
    this.isReleased = true;
  }

  private turn(isPlaying: boolean) {
    if (this.playing === isPlaying) return;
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
    if (this.isReleased) throw new Error(`${name} was called on a released ${this.kind} player`);
    noted(`${this.kind}.${name}`)(...values);
  }
}

function usePlayer(kind: string, setUp?: (player: Player) => void) {
  const [player] = useState(() => {
    const made = new Player(kind);
    setUp?.(made);
    return made;
  });
  useEffect(() => () => player.release(), [player]);
  return player;
}

export const video = {
  VideoView: 'VideoView',
  createVideoPlayer: () => new Player('video'),
  useVideoPlayer: (_source: unknown, setUp?: (player: Player) => void) => usePlayer('video', setUp),
};

/** Lets the audio players report as native ones do. */
export const reportAudioStatus = (status: Partial<AudioStatus>) =>
  void device.events.emit('audio.playbackStatusUpdate', { currentTime: 0, error: null, ...status });

export const audio = {
  createAudioPlayer: () => new Player('audio'),
  useAudioPlayer: () => usePlayer('audio'),
  useAudioPlayerStatus: ({ playing, currentTime, duration }: Player) => ({
    playing,
    currentTime,
    duration,
    isLoaded: true,
    didJustFinish: false,
  }),
  setAudioModeAsync: async (mode: object) => noted('audio.setMode')(mode),
};
