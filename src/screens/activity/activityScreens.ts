import type { ScreenTable } from '@/navigation/screenTable';

export const activityScreens = {} satisfies ScreenTable;
