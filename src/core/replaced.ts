/**
 * What the caller of a request hears when a newer one has taken its place: nothing that the user has to be told.
 * Toasts and forms pass over it in silence.
 */
export class Replaced extends Error {
  constructor() {
    super('A newer request has taken the place of this one');
    this.name = 'Replaced';
  }
}

export const isReplaced = (reason: unknown): reason is Replaced => reason instanceof Replaced;

/** For a refusal that a screen answers in words or steps of its own. */
export const unlessReplaced =
  <Reason>(refuse: (reason?: Reason) => void) =>
  (reason?: Reason) => {
    if (!isReplaced(reason)) refuse(reason);
  };
