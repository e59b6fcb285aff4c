import type { CastOptions } from '@/core/records/castRecords';

export type CastSettingsValues = Required<Omit<CastOptions, 'muted'>>;

/** 365 days, in seconds. */
export const unlimitedDuration = 31_536_000;

export const volumeFor = (isMuted: boolean) => (isMuted ? 0 : 100);

/** The options of a cast, with the defaults for all that nobody has chosen. */
export const castSettingsValues = (session: CastOptions = {}): CastSettingsValues => ({
  duration: session.duration || 300,
  transitionInterval: session.transitionInterval || 10,
  transitionType: session.transitionType || 'crossFade',
  musicUrl: session.musicUrl || 'ambient-piano',
  volume: volumeFor(session.volume === 0),
  shuffle: !!session.shuffle,
});
