import { type StoreAccess, Uploader } from './uploader';

let access: StoreAccess | undefined;

/** The single uploader; made when the store is there. */
export const UploaderFactory: { uploader?: Uploader } = {};

export function connectUploader(store: StoreAccess) {
  access = store;
  UploaderFactory.uploader ??= new Uploader(store);
}

export function requireUploader(): Uploader {
  if (!UploaderFactory.uploader) throw new Error('The uploader is not connected');
  return UploaderFactory.uploader;
}

/** For what the user chooses long after the workflow that opened the picker has ended. */
export const dispatchLater: StoreAccess['dispatch'] = action => {
  access?.dispatch(action);
  return action;
};
