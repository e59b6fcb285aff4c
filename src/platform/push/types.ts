/** As loosely shaped as the services send it; read it with the helpers of the push service. */
export type PushPayload = Record<string, unknown>;

export type PushPermission = 'authorised' | 'provisional' | 'denied';

export interface PushHandlers {
  onRegister(registration: { token: string }): void;
  onNotification(payload: PushPayload): void;
}

export interface Push {
  requestPermission(): Promise<PushPermission>;
  checkPermissions(): Promise<{ alert: boolean }>;
  /** The token of the system's own push service; undefined when the device has none to give. */
  deviceToken(): Promise<string | undefined>;
  /** Called once, at the start: the system may start the script for a push alone, without any screen. */
  listenInBackground(): void;
  /**
   * Asks for the permission and reports the token and every notification that arrives or is opened,
   * except the one that started the application. The handlers replace those of an earlier call.
   */
  configure(handlers: PushHandlers): void;
  /** The notification whose opening started the application. */
  launchNotification(): Promise<PushPayload | undefined>;
}
