import type { ScreenTable } from '@/navigation/screenTable';

export const giftsScreens = {} satisfies ScreenTable;
