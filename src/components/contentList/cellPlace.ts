import { createContext } from 'react';

/** "3 of 50": the spoken name of a photo without a caption, given by its cell. */
export const CellPlace = createContext('');
