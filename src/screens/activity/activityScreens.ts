import { lateScreen } from '@/navigation/lateScreen';
import type { ScreenTable } from '@/navigation/screenTable';

export const activityScreens = {
  Activity: lateScreen(async () => (await import('./ActivityFeed')).ActivityFeed, { isLikely: true }),
} satisfies ScreenTable;
