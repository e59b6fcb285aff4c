import type { PickedAsset } from '@/core/records/assetRecords';

interface VideoTrimmerProps {
  asset: PickedAsset;
  limit: number;
  onClose: () => void;
}

export function VideoTrimmer(_props: VideoTrimmerProps) {
  return null;
}
