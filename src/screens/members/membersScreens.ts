import type { ScreenTable } from '@/navigation/screenTable';

export const membersScreens = {} satisfies ScreenTable;
