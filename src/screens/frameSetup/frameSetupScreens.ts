import type { ScreenTable } from '@/navigation/screenTable';

export const frameSetupScreens = {} satisfies ScreenTable;
