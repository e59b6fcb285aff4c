/** Phones snap a row by its `snapToOffsets`; a browser needs styles for that. */
export const snapStyles: { row?: object; card?: object } = {};
