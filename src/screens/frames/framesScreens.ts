import type { ScreenTable } from '@/navigation/screenTable';

export const framesScreens = {} satisfies ScreenTable;
