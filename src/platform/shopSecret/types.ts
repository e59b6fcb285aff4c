/** What the web shop's sign-in tokens are sealed with; empty when the build has none. */
export type ShopSecret = () => Promise<string>;
