export interface NavState {
  currentScreen: string;
  previousScreen: string;
}

export const initialState: NavState = { currentScreen: '', previousScreen: '' };

/** Part of the saved state of earlier versions; nothing writes it any more. */
export const nav = (state: NavState = initialState): NavState => state;
