import { StorageFullMessage } from './StorageFullMessage';

export function StorageFullDialog() {
  return <StorageFullMessage titleTl="common.storageFull" messageTl="subscription.storageFullPlus" />;
}
