export interface Links {
  /** The link that opened the application's screens; a process that has outlived them gets new ones. */
  initialLink(): Promise<string | undefined>;
  /** Links that arrive while the application runs; the result ends the subscription. */
  subscribe(listener: (url: string) => void): () => void;
  canOpen(url: string): Promise<boolean>;
  /** Hands a URL to the system: web pages, mail, telephone and other applications. */
  open(url: string): Promise<void>;
  /** For URLs that come from outside: rejects whatever is not http or https. */
  openWebPage(url: string): Promise<void>;
}
