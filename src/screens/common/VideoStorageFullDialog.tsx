import { StorageFullMessage } from './StorageFullMessage';

export function VideoStorageFullDialog() {
  return (
    <StorageFullMessage titleTl="common.videoStorageFull" messageTl="subscription.videoStorageFullPlus" />
  );
}
