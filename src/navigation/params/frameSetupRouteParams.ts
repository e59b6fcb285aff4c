import type { Callback } from './callback';

export interface FrameSetupRouteParams {
  PersonalizeFrameWizard: { frameId?: number } | undefined;
  PersonalizeFrame: { frame?: unknown; onPressBack?: Callback } | undefined;
  FramePairing: { onPressHelp?: Callback; hide?: boolean } | undefined;
  FramePairingWebView:
    | {
        webViewUrl?: string;
        serial?: string;
        modelName?: string;
        onPressHelp?: Callback;
        onPressBack?: Callback;
        disableBackButton?: boolean;
        hide?: boolean;
      }
    | undefined;
}
