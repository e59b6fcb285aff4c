export interface FilePost {
  url: string;
  /** Sent before the file, in their order: object storage reads its policy from them. */
  fields: Readonly<Record<string, string>>;
  /** Becomes the part "file"; `path` is a local file as the picker or the image tools give it. */
  file: { path: string; name: string; type: string };
  fieldsAfterFile?: Readonly<Record<string, string>>;
}

export interface FormPost {
  /**
   * Posts a multipart form without the session token and without a time limit. Resolves with the status of any
   * response; rejects when there is none, no URL or no such file.
   */
  send(post: FilePost): Promise<number>;
}
