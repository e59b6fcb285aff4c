export interface StorePage {
  /** The application's page in the platform's store. */
  address(appStoreId: string, androidPackage: string): string;
}
