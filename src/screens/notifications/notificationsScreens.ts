/*
 * Maps screen names to dynamic imports, so that neither screen's module is loaded together with
 * this table.
 */
import { lateScreen } from '@/navigation/lateScreen';
import type { ScreenTable } from '@/navigation/screenTable';

export const notificationsScreens = {
  BrazeContent: lateScreen(async () => (await import('./BrazeContent')).BrazeContent),
  DailyTips: lateScreen(async () => (await import('./DailyTips')).DailyTips),
} satisfies ScreenTable;
