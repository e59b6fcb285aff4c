// Runs in the page before the application does. React reports every commit to a hook of this name, in a finished
// build too; through it a benchmark reaches the store and counts what is rendered.

const HAS_DRAWN = 1;
const STATE_DATABASE = 'lumora-state';

const spy = {
  store: undefined,
  /** Components re-rendered below the watched element. */
  draws: 0,
  watched: undefined,
  /** Characters that the saved state wrote. */
  written: 0,
  restoreStart: undefined,
  /** Milliseconds until the person and the lists were back, and until the last album was that has its photos. */
  restoreTime: undefined,
  contentTime: undefined,
  filledAlbums: 0,
};
window.pageSpy = spy;

function findStore(fiber) {
  for (let each = fiber; each; each = each.sibling) {
    const store = each.memoizedProps?.store ?? findStore(each.child);
    if (store?.dispatch) return store;
  }
  return undefined;
}

function noteRestore() {
  const { user, playlists } = spy.store.getState();
  const passed = performance.now() - spy.restoreStart;
  if (user.username) spy.restoreTime ??= passed;
  const filled = Object.keys(playlists.playlistContent).length;
  if (filled > spy.filledAlbums) spy.contentTime = passed;
  spy.filledAlbums = filled;
}

/** A component whose children are the same instance as before has left everything below it alone. */
function countDraws(now, before, isWatched) {
  const isInside = isWatched || now.memoizedProps?.testID === spy.watched;
  const isComponent = typeof now.type === 'function' || typeof now.type?.type === 'function';
  if (isInside && isComponent && now.flags & HAS_DRAWN) spy.draws += 1;
  if (now.child === before.child) return;
  for (let child = now.child; child; child = child.sibling) {
    if (child.alternate) countDraws(child, child.alternate, isInside);
    else if (isInside) spy.draws += 1;
  }
}

window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
  supportsFiber: true,
  renderers: new Map(),
  inject: () => 1,
  checkDCE: () => undefined,
  onCommitFiberUnmount: () => undefined,
  onPostCommitFiberRoot: () => undefined,
  onCommitFiberRoot(_renderer, { current }) {
    if (!spy.store) {
      spy.store = findStore(current);
      spy.store?.subscribe(noteRestore);
      if (spy.store) noteRestore();
    }
    if (spy.watched && current.alternate) countDraws(current, current.alternate, false);
  },
};

const { open } = IDBFactory.prototype;
IDBFactory.prototype.open = function openDatabase(name, ...rest) {
  if (name === STATE_DATABASE) spy.restoreStart ??= performance.now();
  return open.call(this, name, ...rest);
};

const { put } = IDBObjectStore.prototype;
IDBObjectStore.prototype.put = function putEntry(value, key) {
  if (this.transaction.db.name === STATE_DATABASE) spy.written += value.length + key.length;
  return put.call(this, value, key);
};
