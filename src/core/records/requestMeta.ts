/** Progress of the last request about a record. */
export interface RequestMeta {
  loading: boolean;
  /** An empty text after success; otherwise whatever the request failed with. */
  error: unknown;
}
