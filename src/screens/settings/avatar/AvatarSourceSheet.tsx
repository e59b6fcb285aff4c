import { type PhotoSource, PhotoSources } from '@/components/dialogs/PhotoSources';
import { useCloseScreen } from '@/navigation/useCloseScreen';

/** Where a new profile picture can come from; the sheet has closed when an entry acts. */
export function AvatarSourceSheet(actions: Record<PhotoSource, () => void>) {
  const close = useCloseScreen();
  function choose(source: PhotoSource) {
    close();
    setTimeout(actions[source]);
  }
  return <PhotoSources titleTl="contents.addPhotos" onChoose={choose} />;
}
