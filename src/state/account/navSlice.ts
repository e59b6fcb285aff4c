export interface NavState {
  currentScreen: string;
  previousScreen: string;
}

const initialState: NavState = { currentScreen: '', previousScreen: '' };

/** Part of the saved state of earlier versions; nothing writes it any more. */
export const nav = (state: NavState = initialState): NavState => state;
