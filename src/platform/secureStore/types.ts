export interface Credentials {
  username: string;
  password: string;
}

export interface StoreScope {
  /** The build's application id when omitted. */
  service?: string;
  /** The build's application group when omitted. */
  accessGroup?: string;
}

/** Secrets in the system's keychain; the share extension reads the same entries. */
export interface SecureStore {
  /** One generic entry a service: a second call replaces the first. */
  setGeneric(username: string, password: string, scope?: StoreScope): Promise<void>;
  getGeneric(scope?: StoreScope): Promise<Credentials | undefined>;
  resetGeneric(scope?: StoreScope): Promise<void>;
  /** One entry a server name. */
  setInternet(server: string, username: string, password: string, scope?: StoreScope): Promise<void>;
  getInternet(server: string, scope?: StoreScope): Promise<Credentials | undefined>;
  resetInternet(server: string, scope?: StoreScope): Promise<void>;
}
