import type { ScreenTable } from '@/navigation/screenTable';

export const friendsScreens = {} satisfies ScreenTable;
