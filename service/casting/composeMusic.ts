import { setImmediate as letOthersWork } from 'node:timers/promises';
import { randomFrom } from '../media/painters/brushes';

export const SAMPLE_RATE = 22050;
const BARS = 8;
const BEATS = 4;

interface Style {
  /** Beats a minute. */
  tempo: number;
  /** Frequency of the key note. */
  root: number;
  /** Steps of the scale in half tones. */
  scale: number[];
  /** Scale steps on which the chords stand, one a bar. */
  chords: number[];
  /** Notes of the melody in each beat. */
  density: number;
  /** How long a note rings, in seconds. */
  ring: number;
  /** Strength of the overtones: 0 is a flute, 1 a harpsichord. */
  bright: number;
  drums?: boolean;
}

const MAJOR = [0, 2, 4, 5, 7, 9, 11];
const MINOR = [0, 2, 3, 5, 7, 8, 10];
const DORIAN = [0, 2, 3, 5, 7, 9, 10];

const style = (
  tempo: number,
  root: number,
  scale: number[],
  chords: number[],
  [density, ring, bright]: [number, number, number],
  drums = false,
): Style => ({ tempo, root, scale, chords, density, ring, bright, drums });

/** One piece of background music for each name that a cast can choose. */
export const musicStyles: Record<string, Style> = {
  'ambient-piano': style(66, 220, MAJOR, [0, 5, 3, 4], [1, 2.4, 0.35]),
  'cinematic-documentary': style(84, 196, MINOR, [0, 5, 2, 6], [2, 1.2, 0.3]),
  'cinematic-fairy-tale-story': style(92, 262, MAJOR, [0, 2, 3, 4], [2, 1.6, 0.15]),
  'happy-travel-pop': style(118, 247, MAJOR, [0, 4, 5, 3], [2, 0.5, 0.5], true),
  'jazz-happy': style(132, 233, DORIAN, [1, 4, 0, 0], [2, 0.4, 0.4], true),
  'summer-tropical-deep-house': style(120, 208, MINOR, [0, 5, 2, 6], [2, 0.35, 0.25], true),
  'the-cradle-of-your-soul': style(72, 185, MAJOR, [0, 3, 0, 4], [2, 1.8, 0.25]),
  'calm-background': style(76, 208, MAJOR, [0, 3, 5, 4], [1, 1.8, 0.2]),
  'inspiring-cinematic': style(96, 196, MAJOR, [5, 3, 0, 4], [2, 1, 0.4]),
  'into-the-night': style(88, 175, MINOR, [0, 3, 5, 4], [2, 0.9, 0.3], true),
  sedative: style(60, 165, DORIAN, [0, 3, 0, 4], [1, 2.8, 0.1]),
  'eco-technology': style(108, 220, DORIAN, [0, 2, 3, 6], [4, 0.25, 0.3], true),
};

function frequency({ root, scale }: Style, step: number) {
  const octave = Math.floor(step / scale.length);
  const halfTones = scale[((step % scale.length) + scale.length) % scale.length] ?? 0;
  return root * 2 ** (octave + halfTones / 12);
}

/** Adds one struck note with its overtones, fading as a string does. */
function strike(
  track: Float32Array,
  at: number,
  pitch: number,
  ring: number,
  loudness: number,
  bright: number,
) {
  const start = Math.floor(at * SAMPLE_RATE);
  const length = Math.min(Math.floor(ring * 2.5 * SAMPLE_RATE), track.length - start);
  for (let index = 0; index < length; index += 1) {
    const time = index / SAMPLE_RATE;
    const angle = 2 * Math.PI * pitch * time;
    const attack = Math.min(1, time / 0.012);
    const tone = Math.sin(angle) + bright * (0.5 * Math.sin(2 * angle) + 0.25 * Math.sin(3 * angle));
    track[start + index] =
      (track[start + index] ?? 0) + loudness * attack * Math.exp(-time / (ring * 0.5)) * tone;
  }
}

function drum(track: Float32Array, at: number, isLow: boolean, random: () => number) {
  const start = Math.floor(at * SAMPLE_RATE);
  const length = Math.min(Math.floor((isLow ? 0.25 : 0.05) * SAMPLE_RATE), track.length - start);
  for (let index = 0; index < length; index += 1) {
    const time = index / SAMPLE_RATE;
    const sound = isLow
      ? 0.3 * Math.sin(2 * Math.PI * (45 + 60 * Math.exp(-time * 30)) * time) * Math.exp(-time * 14)
      : 0.05 * (random() * 2 - 1) * Math.exp(-time * 70);
    track[start + index] = (track[start + index] ?? 0) + sound;
  }
}

/** Eight bars that can follow themselves: chords, a melody out of their notes, and drums where they fit. */
export async function composeMusic(name: string): Promise<Int16Array | undefined> {
  const piece = musicStyles[name];
  if (!piece) return undefined;
  const beat = 60 / piece.tempo;
  const track = new Float32Array(Math.ceil(BARS * BEATS * beat * SAMPLE_RATE));
  const random = randomFrom(name.length * 31 + piece.root);
  let melody = 7;
  for (let bar = 0; bar < BARS; bar += 1) {
    await letOthersWork();
    const chord = piece.chords[bar % piece.chords.length] ?? 0;
    const barStart = bar * BEATS * beat;
    for (const [index, step] of [chord - 7, chord, chord + 2, chord + 4].entries())
      strike(track, barStart + index * 0.02, frequency(piece, step), BEATS * beat * 0.7, 0.1, 0.15);
    for (let note = 0; note < BEATS * piece.density; note += 1) {
      const at = barStart + (note * beat) / piece.density;
      if (piece.drums && note % piece.density === 0)
        drum(track, at, (note / piece.density) % 2 === 0, random);
      if (piece.drums) drum(track, at + beat / piece.density / 2, false, random);
      if (random() < 0.25) continue;
      // The melody walks in small steps and rests on notes of the chord at the start of a bar.
      melody = note === 0 ? chord + 7 : Math.max(4, Math.min(15, melody + Math.floor(random() * 5) - 2));
      strike(track, at, frequency(piece, melody), piece.ring, 0.13, piece.bright);
    }
  }
  // Silence at both ends lets the piece repeat without a click.
  const fade = SAMPLE_RATE / 20;
  return Int16Array.from(track, (sample, index) => {
    const edge = Math.min(1, index / fade, (track.length - 1 - index) / fade);
    return Math.tanh(sample) * edge * 30000;
  });
}
