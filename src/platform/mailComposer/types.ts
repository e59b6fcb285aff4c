export interface MailComposer {
  /** Rejects when the device has nothing to write mail with. */
  compose(mail: { to: string[]; subject?: string; body?: string }): Promise<void>;
}
