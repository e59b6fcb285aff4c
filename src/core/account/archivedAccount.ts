/** An account on its way into or out of the archive counts as archived. */
export const isArchived = (status: string | undefined) =>
  status === 'archived' || status === 'archiving' || status === 'unarchiving';
