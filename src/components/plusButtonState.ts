import { createContext } from 'react';

export interface PlusButtonStateValue {
  isShowPlusButton: boolean;
  setIsShowPlusButton: (isShown: boolean) => void;
}

/** The lists of the albums tab hide its plus button while they scroll; the home holds the switch. */
export const PlusButtonState = createContext<PlusButtonStateValue>({
  isShowPlusButton: true,
  setIsShowPlusButton: () => {},
});
