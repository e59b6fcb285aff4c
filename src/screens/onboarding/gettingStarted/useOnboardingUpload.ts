import { useSelector } from 'react-redux';
import type { PickedAsset } from '@/core/records/assetRecords';
import type { UploadItem } from '@/core/records/uploadRecords';
import type { TextKey } from '@/i18n/i18n';
import type { RootState } from '@/state/rootState';
import { selectIsUploading, selectPlaylist } from '@/state/selectors';

/** True while the photos that answer a to-do are on their way. */
export const selectIsOnboardingUploading = (state: RootState) =>
  selectIsUploading(state) &&
  Number(state.upload.playlistIds?.[0]) === Number(state.onboarding.assetUpload.playlistId);

/** The marks outlive a sign-out, so what another user sent may still stand there. */
const selectOwnUpload = (state: RootState) => {
  const { assets, playlistId } = state.onboarding.assetUpload;
  return selectPlaylist(state)[playlistId] ? assets : undefined;
};

const isOfKind = (kind: string) => (item: PickedAsset | UploadItem) =>
  (item.mime || ('type' in item && item.type) || '').includes(kind);

/** The texts of a to-do that is about adding photos. */
export function useOnboardingUpload(isDone: boolean, todoTl: TextKey) {
  const isUploading = useSelector(selectIsOnboardingUploading);
  const items = useSelector(selectOwnUpload) ?? [];
  const photoCount = items.filter(isOfKind('image')).length;
  const videoCount = items.filter(isOfKind('video')).length;

  if (!isDone && !isUploading) return { titleTl: todoTl };
  const photos = photoCount > 1 ? 'ps' : photoCount ? 'p' : '';
  const videos = videoCount > 1 ? 'vs' : videoCount ? 'v' : '';
  const counts = `${photos}${videos}` as const;
  const texts = isUploading ? 'onboarding.itemUploading' : 'onboarding.itemUploaded';
  return {
    titleTl: isUploading ? 'onboarding.titleUploading' : 'onboarding.titleUploaded',
    descriptionTl: counts ? (`${texts}.${counts}` as const) : undefined,
    descriptionTp: { photoCount, videoCount },
  } as const;
}
