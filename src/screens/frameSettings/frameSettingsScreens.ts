/*
 * Registers the FrameSettings screen with a loader, so its module is imported on demand.
 */
import { lateScreen } from '@/navigation/lateScreen';
import type { ScreenTable } from '@/navigation/screenTable';

export const frameSettingsScreens = {
  FrameSettings: lateScreen(async () => (await import('./FrameSettings')).FrameSettings),
} satisfies ScreenTable;
