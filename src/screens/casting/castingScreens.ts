import type { ScreenTable } from '@/navigation/screenTable';

export const castingScreens = {} satisfies ScreenTable;
