/*
 * Shows the casting options of one TV from its session record, with defaults for the gaps, and
 * dispatches each change as SET_TV_SETTINGS. The rows for duration, interval, transition and music
 * follow the store, so a new value appears once the record holds it, whereas the switches keep
 * their own state. While the options of a running cast are still unknown, they are requested and a
 * cover with a spinner lies over the rows.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { useDispatchUntilLoaded } from '@/components/loader/useDispatchUntilLoaded';
import { GET_TV_SESSION_SETTINGS, SET_TV_SETTINGS } from '@/core/actionTypes';
import type { CastOptions } from '@/core/records/castRecords';
import { Spinner } from '@/kit/display/Spinner';
import { color } from '@/kit/theme/colorPalette';
import { screenWidth } from '@/platform/screenSize';
import { selectTvSession } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { castSettingsValues, volumeFor } from '../castSettingsValues';
import {
  CastDurationOption,
  MusicOption,
  MuteVideoOption,
  ShuffleOption,
  TransitionIntervalOption,
  TransitionsOption,
} from './optionRows';
import { optionStyles } from './optionStyles';

interface OptionProps {
  token: string;
  playlistId: number;
  disabled?: boolean;
}

/** The slideshow options of one TV. They wait in its session record until the cast starts. */
export function Option({ token, playlistId, disabled = false }: OptionProps) {
  const dispatch = useAppDispatch();
  // Undefined when the token has no record yet. The rows then start from the defaults: 300 seconds
  // in all, 10 per picture, crossFade, sound on and no shuffling.
  const session = useSelector(selectTvSession)?.session[token];
  // A duration or interval of 0 counts as not chosen and gets its default. The volume keeps just
  // two states: 0 stays 0, and anything else, such as 40, becomes 100.
  const values = castSettingsValues(session);
  // Of a cast that was started elsewhere only the TV knows the options.
  const isLoading = session?.endAt !== undefined && !session.transitionType;
  // The transition type is the sign that the settings have arrived. A session without endAt counts
  // as loaded from the start, since its record and the defaults say all there is to show.
  useDispatchUntilLoaded({
    type: GET_TV_SESSION_SETTINGS,
    payload: { tvLoginToken: token },
    loaded: !isLoading,
  });

  // Sends just the option that changed, so defaults shown in the other rows are not written along
  // with it. Muting, for example, sends volume 0 beside the playlist and the token.
  const change = (option: CastOptions) =>
    dispatch({ type: SET_TV_SETTINGS, payload: { playlistId, token, ...option } });
  // The fragment's key changes with the token and when loading ends. Going from "abc true" to "abc
  // false" creates the rows anew, and the switches start from the settings that have just come in.
  return (
    <View style={styles.page}>
      {/* The switches read their values only when they are created. */}
      <Fragment key={`${token} ${isLoading}`}>
        <CastDurationOption
          duration={values.duration}
          disabled={disabled}
          onChange={duration => change({ duration })}
        />
        <TransitionIntervalOption
          transitionInterval={values.transitionInterval}
          disabled={disabled}
          onChange={transitionInterval => change({ transitionInterval })}
        />
        <TransitionsOption
          transitionType={values.transitionType}
          disabled={disabled}
          onChange={transitionType => change({ transitionType })}
        />
        <MusicOption
          musicType={values.musicUrl}
          disabled={disabled}
          onChange={musicUrl => change({ musicUrl })}
        />
        <MuteVideoOption
          initialValue={values.volume === 0}
          disabled={disabled}
          onChange={isMuted => change({ volume: volumeFor(isMuted) })}
        />
        <ShuffleOption
          initialValue={values.shuffle}
          disabled={disabled}
          onChange={shuffle => change({ shuffle })}
        />
      </Fragment>
      {isLoading && (
        <Animated.View entering={FadeIn} style={optionStyles.cover}>
          <Spinner color={color.teal700} />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { width: screenWidth } });
