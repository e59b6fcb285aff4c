export interface StorePage {
  /** The application's page in the platform's store. */
  url(appStoreId: string, androidPackage: string): string;
}
