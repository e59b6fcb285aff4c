import type { ScreenTable } from '@/navigation/screenTable';

export const emailSendersScreens = {} satisfies ScreenTable;
