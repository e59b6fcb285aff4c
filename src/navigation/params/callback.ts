/** Functions travel in parameters; each screen states what it calls them with. */
export type Callback = (...values: never[]) => unknown;
