import { useLargeText } from './shownState';

/** Of the home tabs, without the room below it that the phone keeps for itself. */
export const useTabBarHeight = () => (useLargeText() ? 60 : 56);
