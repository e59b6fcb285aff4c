import type { FrameRecord } from '@/core/records/frameRecords';

export interface FrameSetupRouteParams {
  PersonalizeFrameWizard: { frameId: number };
  PersonalizeFrame: { frame: Pick<FrameRecord, 'id'>; onPressBack?: () => void };
  /** The screen sets these itself, for its header. */
  FramePairing: { onPressHelp?: () => void; hide?: boolean } | undefined;
  FramePairingWebView: {
    /** Holds the session token. */
    webViewUrl: string;
    /** Empty where the screen is to ask for it. */
    serial: string;
    modelName?: string | undefined;
    onPressHelp?: () => void;
    onPressBack?: () => void;
    disableBackButton?: boolean;
  };
}
