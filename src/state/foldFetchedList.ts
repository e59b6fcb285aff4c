interface Held<Id, Entry> {
  ids: Id[] | undefined;
  byId: Record<string, Entry | undefined>;
}

/**
 * Takes a freshly fetched list over the held one. Whatever did not change keeps its instance: the records, the
 * list of ids and the map, so that nothing re-renders after a refresh that brought no news.
 */
export function foldFetchedList<Id extends number | string, Entry>(
  held: Held<Id, Entry>,
  fetched: Entry[] | undefined,
  idOf: (entry: Entry) => Id,
  isSame: (held: Entry, fetched: Entry) => boolean,
) {
  const heldIds = held.ids ?? [];
  const ids = (fetched ?? []).map(idOf);
  const byId: Record<string, Entry | undefined> = {};
  let isRecordChanged = false;
  for (const entry of fetched ?? []) {
    const id: number | string = idOf(entry);
    const known = held.byId[id];
    const isKept = known !== undefined && isSame(known, entry);
    byId[id] = isKept ? known : entry;
    isRecordChanged ||= !isKept;
  }
  const isListChanged = ids.length !== heldIds.length || ids.some((id, index) => id !== heldIds[index]);
  return {
    ids: isListChanged ? ids : heldIds,
    byId: isListChanged || isRecordChanged ? byId : held.byId,
  };
}
