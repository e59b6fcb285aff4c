export interface ContentCard {
  id: string;
  title?: string;
  image?: string;
  /** Seconds since 1970. */
  created: number;
  /** Seconds since 1970. */
  expiresAt: number;
  extras?: Record<string, string>;
}

export interface ContentCardsUpdate {
  cards?: ContentCard[];
}

/** The content-card and in-app-message service. Never throws and never waits. */
export interface Marketing {
  changeUser(id: string): void;
  /** Drops what it holds about the user; until the next call it does nothing. */
  forgetUser(): void;
  registerPushToken(token: string): void;
  setFirstName(name: string): void;
  setLastName(name: string): void;
  setEmail(email: string): void;
  requestImmediateDataFlush(): void;
  requestContentCardsRefresh(): void;
  logCustomEvent(name: string, properties?: Record<string, string | number | boolean>): void;
  logContentCardImpression(cardId: string): void;
  logContentCardDismissed(cardId: string): void;
  /** The result ends the subscription. */
  subscribeToContentCards(listener: (update: ContentCardsUpdate) => void): () => void;
}
