import type { ScreenTable } from '@/navigation/screenTable';

export const frameSettingsScreens = {} satisfies ScreenTable;
