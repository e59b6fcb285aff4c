/*
 * Serves one scanned TV in two modes, told apart by whether its session has an end time. Before
 * the cast it shows that TV's options and a start button; during it, one locked page for each TV
 * playing this playlist, with the time left and an end button. Swiping changes tvLoginToken in the
 * parent, and everything here is derived again from that token and the store. useCastRequests
 * sends the start and the end, while effects refetch the sessions and leave the screen once the
 * last cast has run out.
 */
import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { TimeInterval } from '@/components/clock/TimeInterval';
import { NText } from '@/components/text/NText';
import { GET_TV_SESSIONS } from '@/core/actionTypes';
import { ownEntry } from '@/core/ownEntry';
import type { TvSession } from '@/core/records/castRecords';
import { OpeningShield } from '@/kit/modals/OpeningShield';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useToast } from '@/state/notifications/toastHooks';
import { selectTvSession, useCreateSelectPlaylistById } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { unlimitedDuration } from '../castSettingsValues';
import { CastInfoLabel } from './CastInfoLabel';
import { SESSION_ENDED, SessionCountdown } from './SessionCountdown';
import { TvPages } from './TvPages';
import { useCastRequests } from './useCastRequests';

interface CastSettingsProps {
  tvLoginToken: string;
  /** The empty text sends the sheet back to scanning. */
  setTvLoginToken: (token: string) => void;
}

/**
 * One shared array, because castTokens is an effect dependency: a new empty array on each render
 * would run that effect every time.
 */
const NO_TOKENS: readonly string[] = [];

/**
 * A cast without a duration counts as unlimited. Unlimited casts have no meaningful countdown, so
 * the hint moves up into the header; otherwise the countdown takes the header and the hint goes
 * below.
 */
function RunningCastInfo({ session: { duration = unlimitedDuration, endAt } }: { session: TvSession }) {
  const hint = <NText tl="playlists.tv.endCastToChangeSettings" typeScale="bodySmall" />;
  if (duration >= unlimitedDuration) return <CastInfoLabel header={hint} />;
  return <CastInfoLabel header={<SessionCountdown end={endAt} />} body={hint} />;
}

/** The options for a scanned TV and the start of its cast; while it runs, what plays where, and its end. */
export function CastSettings({ tvLoginToken, setTvLoginToken }: CastSettingsProps) {
  const { playlistId = -1 } = useRouteParams<'TvScan'>();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const { navigate } = useAppNavigation();
  const close = useCloseScreen();
  const { top, bottom } = useSafeAreaInsets();
  // Keeps the sheet inside the safe area with 80 to spare: a frame of 800 with insets 50 and 30
  // leaves 640. The column can shrink, so the pages scroll instead of pushing the buttons out.
  const maxHeight = useSafeAreaFrame().height - top - bottom - 80;

  const playlistName = useSelector(useCreateSelectPlaylistById({ playlistId }))?.name ?? '';
  const casts = useSelector(selectTvSession);
  const session = casts && ownEntry(casts.session, tvLoginToken);
  // A session may be known before it is cast, so its mere presence is not enough; the end time
  // decides.
  const isCasting = session?.endAt !== undefined;
  const castTokens = casts?.sessionIds[playlistId] ?? NO_TOKENS;
  const ownPage = useMemo(() => [tvLoginToken], [tvLoginToken]);
  // With TVs a and b playing this playlist, a running cast shows two pages. Before the start, or
  // while the list is still empty, only the scanned TV gets a page, so there is always at least
  // one.
  const pages = isCasting && castTokens.length > 0 ? castTokens : ownPage;

  const scanAgain = () => setTvLoginToken('');
  const requests = useCastRequests({ tvLoginToken, playlistId, session, onInvalidToken: scanAgain });
  // With several TVs the choice of what to end is left to another sheet. With one page the request
  // goes out directly, and the screen closes afterwards only if that page is the current TV;
  // otherwise another TV is still listed.
  function endCast() {
    if (pages.length > 1) navigate('PlaylistCastEndActionSheet', { playlistId });
    else void requests.endCast({ isLast: pages[0] === tvLoginToken });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: the list changes with every start and end
  useEffect(() => void dispatch({ type: GET_TV_SESSIONS }), [isCasting, dispatch]);

  /** A cast that is listed no more has no end in the state; this one was shown. */
  const shownEnd = useRef(session?.endAt);
  // Tells a cast that ran out from one that was ended early. With a last shown end of 1000 and the
  // session gone, a look at 1003 shows the toast, but one at 900 stays silent because the end
  // still lay ahead.
  const leaveIfEnded = useEffectEvent(() => {
    const nowSeconds = Date.now() / 1000;
    const endAt = session?.endAt ?? shownEnd.current;
    // Overwritten on every look, so a vanished session is reported once: the next look finds no
    // end and returns.
    shownEnd.current = session?.endAt;
    if (endAt === undefined || endAt >= nowSeconds) return;
    toast.fail(SESSION_ENDED);
    // The screen stays open while any other TV with this playlist has an end in the future; a
    // token without a session counts as 0 and so as over.
    if (!castTokens.some(token => (casts?.session[token]?.endAt ?? 0) > nowSeconds)) close();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new list of sessions is a reason to look
  useEffect(() => leaveIfEnded(), [isCasting, castTokens, tvLoginToken]);

  // Ticks each second only while casting, for the countdown below. The keys containing isCasting
  // remount the titles, the pages and the shield at each start and end, so the titles fade in anew
  // and the shield covers the buttons that have just changed their meaning.
  return (
    <TimeInterval active={isCasting} intervalTime={1000}>
      <Animated.View entering={FadeIn.delay(250).duration(500)} style={[styles.column, { maxHeight }]}>
        <Animated.View
          key={`${isCasting} ${tvLoginToken}`}
          entering={FadeIn.duration(500)}
          style={styles.titles}
        >
          <NText
            tl={isCasting ? 'playlists.tv.nowCasting' : 'common.settings'}
            typeScale="heading3"
            align="center"
            accessibilityRole="header"
          />
          {isCasting && (
            <NText
              tl="playlists.tv.playlistOnTv"
              tp={{ tv: session.name || 'Samsung TV', playlistName }}
              color="neutralLight"
              align="center"
              numberOfLines={1}
            />
          )}
        </Animated.View>
        <TvPages
          // A cast that starts opens the screens anew, at its own TV.
          key={String(isCasting)}
          tokens={pages}
          firstToken={tvLoginToken}
          playlistId={playlistId}
          disabled={isCasting || requests.isBusy}
          onTokenChange={setTvLoginToken}
        >
          {isCasting && <RunningCastInfo key={tvLoginToken} session={session} />}
        </TvPages>
        <View style={styles.buttons}>
          <ButtonCTA
            type="filled-rounded"
            tl={isCasting ? 'playlists.tv.endCast' : 'playlists.tv.startCast'}
            destructive={isCasting}
            disabled={isCasting && requests.isEndLocked}
            loading={requests.isBusy}
            checkConnection
            onPress={isCasting ? endCast : requests.startCast}
          />
          {isCasting && (
            <ButtonCTA
              type="text"
              size="medium"
              tl="playlists.tv.castOnOtherDevices"
              onPress={scanAgain}
              style={styles.other}
            />
          )}
        </View>
        <OpeningShield key={`shield ${isCasting}`} />
      </Animated.View>
    </TimeInterval>
  );
}

const styles = StyleSheet.create({
  column: { flexShrink: 1 },
  titles: { gap: 2, paddingHorizontal: 20, paddingBottom: 12 },
  buttons: { paddingHorizontal: 20, paddingTop: 8, paddingBottom: 16 },
  other: { minHeight: 44, marginTop: 4, marginBottom: -8 },
});
