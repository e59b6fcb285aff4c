import type { ScreenTable } from '@/navigation/screenTable';

export const albumsScreens = {} satisfies ScreenTable;
