import type { TextKey } from '@/i18n/i18n';
import { config } from '@/platform/appConfig';

type MusicKey<Key = TextKey> = Key extends `playlists.tv.musicType.${infer Name}` ? Name : never;

export interface MusicTrack {
  /** What the service stores and what names the track's text. */
  key: MusicKey;
  /** The excerpt that the picker plays, in ms. */
  start: number;
  end: number;
  url: string;
}

const track = (key: MusicKey, start: number, end: number, file: string): MusicTrack => ({
  key,
  start,
  end,
  url: `${config.urls.media}/smart-tv/${file}.mp3`,
});

/** The background music of a cast slideshow, in the order of the picker. */
export const music: MusicTrack[] = [
  track('ambient-piano', 15_000, 23_000, 'ambient-piano-ampamp-strings-10711'),
  track('cinematic-documentary', 50_000, 60_100, 'cinematic-documentary-115669'),
  track('cinematic-fairy-tale-story', 6000, 16_400, 'cinematic-fairy-tale-story-main-8697'),
  track('happy-travel-pop', 75_000, 82_000, 'happy-travel-pop-18387'),
  track('jazz-happy', 22_600, 34_200, 'jazz-happy-110855'),
  track(
    'summer-tropical-deep-house',
    8000,
    16_700,
    'summer-tropical-deep-house-background-music-for-video-azure-miami-157990',
  ),
  track('the-cradle-of-your-soul', 35_000, 51_450, 'the-cradle-of-your-soul-15700'),
  track('calm-background', 11_000, 19_000, 'calm-background-for-video-121519'),
  track('inspiring-cinematic', 31_000, 44_500, 'inspiring-cinematic-background-music-for-videos-5717'),
  track('into-the-night', 116_200, 129_400, 'into-the-night-20928'),
  track('sedative', 26_600, 40_400, 'sedative-110241'),
  track('eco-technology', 16_000, 24_000, 'eco-technology-145636'),
];
