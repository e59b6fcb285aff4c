import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import type { LinkTextParam } from '@/components/text/TaggedText';
import { TooltipTarget } from '@/components/tooltip/TooltipTarget';
import { SET_MOBILE_ONBOARDING } from '@/core/actionTypes';
import { ZYRCAST_CAST_TOOLTIP } from '@/core/featureConstants';
import { useRouteParams } from '@/navigation/navigation';
import { FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import { screenWidth } from '@/platform/screenSize';
import { selectAppState, selectIsDoneZyrcastCastTooltip } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

const emphasis: LinkTextParam = {
  style: { fontFamily: FONT_FAMILY_BODY_BOLD },
  // A tagged piece keeps its words on one line, and in most languages this one is wider than the bubble.
  formatText: text => text.replaceAll(' ', ' \u200b'),
};

/** Points at the cast button until the user has seen it once, and for whoever came in order to cast. */
export function BroadcastTooltip() {
  const { castPrompt, mobileOnboarding } = useRouteParams<'PlaylistContent'>();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const appState = useSelector(selectAppState);
  const isDone = useSelector(selectIsDoneZyrcastCastTooltip);
  const isWanted = !!castPrompt || !isDone;
  const [isVisible, setIsVisible] = useState(isWanted);

  function dismiss() {
    setIsVisible(false);
    if (!isDone)
      dispatch({ type: SET_MOBILE_ONBOARDING, payload: [{ name: ZYRCAST_CAST_TOOLTIP, value: true }] });
  }
  const dismissOnLeaving = useEffectEvent(dismiss);
  // biome-ignore lint/correctness/useExhaustiveDependencies: returning to the screen shows it anew
  useEffect(() => {
    if (appState === 'background') dismissOnLeaving();
    else setIsVisible(isWanted);
  }, [isWanted, isFocused, appState]);

  if (mobileOnboarding || !isVisible || !isFocused) return null;
  return (
    <TooltipTarget
      id="tvBroadcast"
      tl="playlists.tv.castThisPlaylistToTv"
      linkTextParams={emphasis}
      targetPosition="bottom"
      textAlign="center"
      paddingStart={screenWidth * 0.3 - 30}
      paddingEnd={30}
      onPressBackground={dismiss}
    />
  );
}
