import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { TooltipTarget } from '@/components/tooltip/TooltipTarget';
import { SET_USER_ONBOARDING } from '@/core/actionTypes';
import { selectIsShowPlaylistShareTooltip } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

/** Points at the people of a playlist: once for everybody, and whenever a link or a to-do asks with `show`. */
export function SharePlaylistTooltip({ show = false }: { show?: boolean }) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isNew = useSelector(selectIsShowPlaylistShareTooltip);
  const [isPrompted] = useState(show);
  // It gives way at once, and for this visit whatever the service answers.
  const [isDismissed, setIsDismissed] = useState(false);

  function dismiss() {
    setIsDismissed(true);
    if (isPrompted) return;
    dispatch({
      type: SET_USER_ONBOARDING,
      payload: {
        name: 'share_playlist_onboarding',
        feature: 'sharePlaylist',
        element: 'playlistContentShareButton',
        value: true,
      },
    });
  }
  if (!(isNew || isPrompted) || isDismissed || !isFocused) return null;
  return (
    <TooltipTarget
      id="sharePlaylistButton"
      tl="playlists.inviteFriendHere"
      targetPosition="bottom"
      textAlign="center"
      paddingStart={35}
      paddingEnd={35}
      onPressBackground={dismiss}
    />
  );
}
