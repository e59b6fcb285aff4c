/*
 * A pill that opens the screen for assigning playlists to the current frame, and the usual anchor
 * of the onboarding tooltip.
 */
import { memo } from 'react';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { LegacyTText } from '@/components/text/LegacyTText';
import { useAppNavigation } from '@/navigation/navigation';
import { selectCurrentFrameId } from '@/state/selectors';
import { AssignFramePlaylistTooltip } from './AssignFramePlaylistTooltip';
import { pillStyles } from './pillStyles';

export const FramePlaylistAssignButton = memo(function FramePlaylistAssignButton({
  hasTooltip = true,
}: {
  /**
   * False when the new-playlist button stands beside this one and shows the tooltip in its place;
   * two would appear at once otherwise.
   */
  hasTooltip?: boolean;
}) {
  const { navigate } = useAppNavigation();
  // The route takes a number, so the id is converted here; an undefined id would become NaN.
  const frameId = Number(useSelector(selectCurrentFrameId));
  return (
    <GuardedButton
      testID="assignPlaylists"
      throttleTime={400}
      onPress={() => navigate('FrameAssignPlaylist', { frameId })}
      style={[pillStyles.pill, pillStyles.wide]}
    >
      <LegacyTText
        tl="playlists.assignPlaylists"
        textStyle="title3"
        color="blue"
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.6}
        style={pillStyles.label}
      />
      {hasTooltip && <AssignFramePlaylistTooltip />}
    </GuardedButton>
  );
});
