export type AppStatus = 'active' | 'inactive' | 'background';

export interface AppState {
  current(): AppStatus;
  /** The result ends the subscription. */
  subscribe(listener: (status: AppStatus) => void): () => void;
}
