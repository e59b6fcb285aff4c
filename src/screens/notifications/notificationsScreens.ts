import type { ScreenTable } from '@/navigation/screenTable';

export const notificationsScreens = {} satisfies ScreenTable;
