import { useEffect, useState } from 'react';
import { noted } from './device';

/** Plays nothing. Like the native ones, it must not be touched once its hook has released it. */
class Player {
  playing = false;
  currentTime = 0;
  duration = 0;
  status = 'idle';
  private isReleased = false;

  constructor(private readonly kind: string) {}

  play() {
    this.order('play');
    this.playing = true;
  }
  pause() {
    this.order('pause');
    this.playing = false;
  }
  replace = (source: unknown) => this.order('replace', source);
  replaceAsync = async (source: unknown) => this.order('replace', source);
  seekTo = async (seconds: number) => this.order('seekTo', seconds);
  addListener = () => ({ remove() {} });
  removeListener() {}
  remove = () => this.order('remove');
  release() {
    this.isReleased = true;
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
