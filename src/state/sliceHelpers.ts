/** Replaces the first element whose key field has exactly this value; without one, the same list comes back. */
export function updateItemInArray<Item, Key extends keyof Item>(
  list: Item[],
  key: Key,
  value: Item[Key],
  update: (item: Item) => Item,
): Item[] {
  const index = list.findIndex(item => item[key] === value);
  const found = list[index];
  if (!found) return list;
  return [...list.slice(0, index), update(found), ...list.slice(index + 1)];
}

export function updateMultipleItemInArray<Item, Key extends keyof Item>(
  list: Item[],
  key: Key,
  values: Item[Key][],
  update: (item: Item) => Item,
): Item[] {
  return values.reduce((items, value) => updateItemInArray(items, key, value, update), list);
}

/**
 * Lists each entry by the first of its fields that holds something, and finds it by any of them.
 * Entries without any are left out.
 */
function indexEntries<Entry extends object>(
  entries: Entry[] | undefined,
  fieldsOf: (entry: Entry) => (keyof Entry)[],
) {
  const ids: string[] = [];
  const byId: Record<string, Entry> = {};
  for (const entry of entries ?? []) {
    if (!entry) continue;
    const keys = fieldsOf(entry)
      .map(field => entry[field] as string | undefined)
      .filter(key => key !== undefined && key !== null && key !== '');
    if (keys.length === 0) continue;
    ids.push(keys[0] as string);
    for (const key of keys) byId[key as string] = entry;
  }
  return { ids, byId };
}

interface Identified {
  username?: string;
  email?: string;
}

export function mapMemberContributors<Entry extends Identified>(entries?: Entry[]) {
  const { ids, byId } = indexEntries(entries, () => ['username', 'email']);
  return { contributors: ids, contributorById: byId };
}

export function mapMemberInvites<Entry extends Identified>(entries?: Entry[]) {
  const { ids, byId } = indexEntries(entries, () => ['email', 'username']);
  return { invites: ids, inviteById: byId };
}

export function mapSharableFriends<
  Entry extends { hasOwnAccount?: boolean; username?: string; contactEmail?: string },
>(entries?: Entry[]) {
  const { ids, byId } = indexEntries(entries, friend =>
    friend.hasOwnAccount === true ? ['username', 'contactEmail'] : ['contactEmail', 'username'],
  );
  return { sharableFriends: ids, sharableFriendsById: byId };
}

export function mapGiftContributors<Entry extends { contributorUsername?: string; email?: string }>(
  entries?: Entry[],
) {
  const { ids, byId } = indexEntries(entries, () => ['contributorUsername', 'email']);
  return { contributors: ids, contributorById: byId };
}
