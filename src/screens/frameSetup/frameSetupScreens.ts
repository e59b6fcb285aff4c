import { lateScreen } from '@/navigation/lateScreen';
import type { ScreenTable } from '@/navigation/screenTable';

// One piece of code for all screens, so that each step opens at once.
const pages = () => import('./frameSetupPages');

export const frameSetupScreens = {
  FramePairing: lateScreen(async () => (await pages()).FramePairing),
  FramePairingWebView: lateScreen(async () => (await pages()).FramePairingWebView),
  PersonalizeFrame: lateScreen(async () => (await pages()).PersonalizeFrame),
  PersonalizeFrameWizard: lateScreen(async () => (await pages()).PersonalizeFrameWizard),
} satisfies ScreenTable;
