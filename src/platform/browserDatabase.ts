import { type IDBPDatabase, openDB } from 'idb';

/** A database of the browser that is opened at its first use, and again after the browser has closed it. */
export function browserDatabase(name: string, stores: string[]): () => Promise<IDBPDatabase> {
  let opened: Promise<IDBPDatabase> | undefined;
  const forget = () => {
    opened = undefined;
  };
  return () => {
    opened ??= openDB(name, 1, {
      upgrade(database) {
        for (const store of stores) database.createObjectStore(store);
      },
      terminated: forget,
    }).catch(error => {
      forget();
      throw error;
    });
    return opened;
  };
}
