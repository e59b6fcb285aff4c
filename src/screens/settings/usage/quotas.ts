import { humanFileSize } from '@/core/formatNumbers';
import { MAX_STANDARD_FRAMES, MAX_STANDARD_STORAGE } from '@/core/frames/frameConstants';
import type { UserConfig, UserProfile } from '@/core/records/accountRecords';
import type { Translate } from '@/i18n/i18n';

const STANDARD_SHARED_PLAYLISTS = 5;

export interface Quota {
  title: string;
  /** From 0 to 1. */
  fraction: number;
  isFull: boolean;
  /** Stands inside the ring. */
  figure: string;
  amount: string;
  detail?: string;
}

const fractionOf = (used: number, limit: number) => Math.min(1, used / limit || 0);
const gigabytes = (value: number) => humanFileSize(value, { fromUnit: 'GB', toUnit: 'GB' });

const counted = (title: string, used: number, limit: number): Quota => ({
  title,
  fraction: fractionOf(used, limit),
  isFull: used >= limit,
  figure: String(used),
  amount: `${used} / ${limit}`,
});

function storage(t: Translate, { stats, permissions }: UserProfile): Quota {
  const used = stats?.storage ?? 0;
  const limit = Number(permissions?.max_storage ?? MAX_STANDARD_STORAGE);
  const fraction = fractionOf(used, limit);
  return {
    title: t('common.storage'),
    fraction,
    isFull: fraction >= 1,
    figure: `${Math.round(fraction * 100)}%`,
    amount: `${gigabytes(used)} / ${gigabytes(limit)}`,
    detail: t('contents.nItems', { count: (stats?.photos ?? 0) + (stats?.videos ?? 0) }),
  };
}

export const quotas = (
  t: Translate,
  profile: UserProfile,
  { config }: UserConfig,
  sharedPlaylists: number,
): Quota[] => [
  storage(t, profile),
  counted(
    t('frames.Frames'),
    profile.stats?.frames ?? 0,
    profile.permissions?.max_frames ?? MAX_STANDARD_FRAMES,
  ),
  counted(
    t('playlists.sharedPlaylists'),
    sharedPlaylists,
    config?.max_shared_playlist_limit ?? STANDARD_SHARED_PLAYLISTS,
  ),
];
