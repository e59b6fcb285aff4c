/*
 * Shows a radio mark that is on while the current frame's slideshow in the store equals the given
 * id.
 */
import { useSelector } from 'react-redux';
import { RadioIcon } from '@/kit/display/RadioIcon';
import type { RootState } from '@/state/rootState';
import { selectCurrentFrameSlideshow } from '@/state/selectors';

/** Marks what the current frame plays. */
export function SelectRadioButton({ playlistId }: { playlistId: number }) {
  // The stored value is made a number before the strict comparison, so "7" matches 7. A missing
  // value becomes NaN, which equals no id.
  const isPlaying = useSelector(
    (state: RootState) => Number(selectCurrentFrameSlideshow(state)) === playlistId,
  );
  return <RadioIcon active={isPlaying} testID={isPlaying ? 'Playing' : 'NotPlaying'} />;
}
