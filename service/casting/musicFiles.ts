/*
 * Produces the background music of a cast as MP3 and serves it under fixed file names. A request
 * is matched to a style name, whose samples are composed, encoded and repeated to a useful length
 * on first use. The result stays in memory for later requests.
 */
import { setImmediate as letOthersWork } from 'node:timers/promises';
import { open, Reply, type Route } from '../http/routes';
import { notFound } from '../http/serviceError';
import { composeMusic, musicStyles, SAMPLE_RATE } from './composeMusic';

const KILOBITS = 48;
/** Long enough for the latest excerpt that the music picker plays. */
const LENGTH = 150;
const CHUNK = 1152;

/** File names by the names under which a cast chooses them. */
const files: Record<string, string> = {
  'ambient-piano': 'ambient-piano-ampamp-strings-10711',
  'cinematic-documentary': 'cinematic-documentary-115669',
  'cinematic-fairy-tale-story': 'cinematic-fairy-tale-story-main-8697',
  'happy-travel-pop': 'happy-travel-pop-18387',
  'jazz-happy': 'jazz-happy-110855',
  'summer-tropical-deep-house': 'summer-tropical-deep-house-background-music-for-video-azure-miami-157990',
  'the-cradle-of-your-soul': 'the-cradle-of-your-soul-15700',
  'calm-background': 'calm-background-for-video-121519',
  'inspiring-cinematic': 'inspiring-cinematic-background-music-for-videos-5717',
  'into-the-night': 'into-the-night-20928',
  sedative: 'sedative-110241',
  'eco-technology': 'eco-technology-145636',
};

/**
 * An unknown or empty name falls back to the piano piece, so a cast has a working address even
 * when no music was chosen.
 */
export const musicFileUrl = (origin: string, name: string) =>
  `${origin}/media/smart-tv/${files[name] ?? files['ambient-piano']}.mp3`;

async function makeFile(name: string): Promise<Buffer> {
  const samples = await composeMusic(name);
  if (!samples) throw notFound('Music');
  // The encoder is loaded only when a piece has to be made.
  const { Mp3Encoder } = await import('@breezystack/lamejs');
  const encoder = new Mp3Encoder(1, SAMPLE_RATE, KILOBITS);
  const parts: Buffer[] = [];
  for (let at = 0; at < samples.length; at += CHUNK) {
    // Encoding blocks the event loop, so other work gets a turn every 64 chunks, that is every
    // 73,728 samples or about 3.3 seconds of sound.
    if (at % (64 * CHUNK) === 0) await letOthersWork();
    parts.push(Buffer.from(encoder.encodeBuffer(samples.subarray(at, at + CHUNK))));
  }
  // The encoder may still hold samples, so the end of the piece would be lost without this.
  parts.push(Buffer.from(encoder.flush()));
  const once = Buffer.concat(parts);
  // An encoded piece starts without reference to anything before it, so copies can follow each other.
  const times = Math.ceil((LENGTH * SAMPLE_RATE) / samples.length);
  // `ambient-piano` lasts 32 beats at 66 a minute, about 29.1 seconds; 150 / 29.1 rounds up to 6
  // copies.
  return Buffer.concat(Array.from({ length: times }, () => once));
}

const made = new Map<string, Promise<Buffer>>();

function musicFile(name: string): Promise<Buffer> {
  const known = made.get(name);
  if (known !== undefined) return known;
  const making = makeFile(name);
  // The promise is stored before the work is done, so requests that arrive meanwhile wait for the
  // same file instead of composing it again.
  made.set(name, making);
  return making;
}

export const musicRoutes: Route[] = [
  open('GET /media/smart-tv/{file}', async ({ params }) => {
    const name = Object.keys(musicStyles).find(entry => `${files[entry]}.mp3` === params.file);
    if (!name) throw notFound('Music');
    return new Reply(200, await musicFile(name), {
      'content-type': 'audio/mpeg',
      'cache-control': 'public, max-age=86400',
    });
  }),
];
