import { lateScreen } from '@/navigation/lateScreen';
import type { ScreenTable } from '@/navigation/screenTable';

export const settingsScreens = {
  Me: lateScreen(async () => (await import('./More')).More),
  More: lateScreen(async () => (await import('./More')).More),
} satisfies ScreenTable;
