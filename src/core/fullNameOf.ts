interface Named {
  firstName?: string | undefined;
  lastName?: string | undefined;
}

/** A person's whole name; not everybody has both parts. */
export const fullNameOf = ({ firstName, lastName }: Named = {}) =>
  [firstName, lastName].filter(Boolean).join(' ');
