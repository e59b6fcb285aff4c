type ViewHook = (view: unknown) => void;

const hooks = new Map<string, ViewHook>();

/**
 * Lets the application plug behaviour into the kit, which knows nothing of the application.
 * @public
 */
export const FunctionsService = {
  setFunction(name: string, operation: ViewHook) {
    hooks.set(name, operation);
  },
};

export function markViewAsSensitive(view: unknown) {
  hooks.get('markViewAsSensitive')?.(view);
}
