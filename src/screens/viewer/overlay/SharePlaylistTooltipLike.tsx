/*
 * Wraps the shared tooltip with the text and identity of the like hint; a press on the background
 * calls onClose.
 */
import { TooltipTarget } from '@/components/tooltip/TooltipTarget';

interface SharePlaylistTooltipLikeProps {
  targetPosition: 'top' | 'bottom';
  onClose: () => void;
}

const bubble = { minHeight: 85 };
const INSET = 35;

/** Points a beginner at the heart. */
export function SharePlaylistTooltipLike({ targetPosition, onClose }: SharePlaylistTooltipLikeProps) {
  // A target at the top gets 35 of padding at both ends, one at the bottom gets none.
  const inset = targetPosition === 'top' ? INSET : undefined;
  return (
    <TooltipTarget
      id="sharePlaylistButtonLike"
      tl="playlists.addLikeTooltip"
      textAlign="left"
      targetPosition={targetPosition}
      bubbleStyle={bubble}
      paddingStart={inset}
      paddingEnd={inset}
      onPressBackground={onClose}
    />
  );
}
