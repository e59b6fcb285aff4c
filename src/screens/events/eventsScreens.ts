import type { ScreenTable } from '@/navigation/screenTable';

export const eventsScreens = {} satisfies ScreenTable;
