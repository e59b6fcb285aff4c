/*
 * Binds each casting option to its title, its texts and its way of choosing. Duration and interval
 * open a sheet through SecondsOption, transition and music open their own picker screens, and
 * muting and shuffling are switches. The rows hold no values and write nothing to the store: the
 * current value comes in as a prop and a new one leaves through onChange.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation } from '@/navigation/navigation';
import { selectIsZyrCastVideoEnabled } from '@/state/selectors';
import { unlimitedDuration } from '../castSettingsValues';
import { ButtonOption } from './ButtonOption';
import { optionStyles } from './optionStyles';
import { SecondsOption } from './SecondsOption';
import { ToggleSwitch } from './ToggleSwitch';

interface Row<Value> {
  onChange: (value: Value) => void;
  disabled?: boolean | undefined;
}

type SwitchRow = Row<boolean> & { initialValue: boolean };

/**
 * The const assertions keep the exact numbers in the type, so each tl is a literal such as
 * 'playlists.tv.time.300' and is checked against TextKey where the choices are passed on. A new
 * duration therefore needs a text of its own.
 */
const durations = ([300, 600, unlimitedDuration] as const).map(
  seconds => ({ seconds, tl: `playlists.tv.time.${seconds}` }) as const,
);
/**
 * From 5 seconds to an hour. The default of 10 has to stay in the list, or an untouched cast would
 * open a sheet without a check mark.
 */
const intervals = ([5, 10, 15, 20, 25, 30, 60, 300, 600, 1800, 3600] as const).map(
  seconds => ({ seconds, tl: `playlists.tv.interval.${seconds}` }) as const,
);

/**
 * A running cast may report a duration outside the list, say 900. The key is composed all the
 * same, and if it has no text, ButtonOption shows 900.
 */
export function CastDurationOption({ duration, ...row }: Row<number> & { duration: number }) {
  return (
    <SecondsOption
      {...row}
      tl="playlists.tv.castDuration"
      descriptionTl={`playlists.tv.time.${duration}`}
      value={duration}
      choices={durations}
    />
  );
}

export function TransitionIntervalOption({
  transitionInterval,
  ...row
}: Row<number> & { transitionInterval: number }) {
  return (
    <SecondsOption
      {...row}
      tl="playlists.tv.slideIntervals"
      descriptionTl={`playlists.tv.interval.${transitionInterval}`}
      value={transitionInterval}
      choices={intervals}
    />
  );
}

export function TransitionsOption({
  transitionType,
  onChange,
  disabled,
}: Row<string> & { transitionType: string }) {
  // The picker gets onChange as a route parameter, so it calls the function that this row held
  // when it was pressed.
  const { push } = useAppNavigation();
  return (
    <ButtonOption
      tl="playlists.tv.transition"
      descriptionTl={`frameSettings.transitionType.${transitionType}`}
      disabled={disabled}
      onPress={() => push('TvTransitionPicker', { transitionType, onChange })}
    />
  );
}

/**
 * The picker stays open after a choice, so onChange may be called several times in one visit.
 */
export function MusicOption({ musicType, onChange, disabled }: Row<string> & { musicType: string }) {
  const { push } = useAppNavigation();
  return (
    <ButtonOption
      tl="playlists.tv.music"
      descriptionTl={`playlists.tv.musicType.${musicType}`}
      disabled={disabled}
      onPress={() => push('TvMusicPicker', { musicType, onChange })}
    />
  );
}

/**
 * The title is hidden from screen readers because the switch already speaks the same text as its
 * label; otherwise it would be read out twice.
 */
function SwitchOption({ tl, initialValue, onChange, disabled }: SwitchRow & { tl: TextKey }) {
  const t = useTranslate();
  return (
    <View style={optionStyles.row}>
      <NText
        tl={tl}
        typeScale="bodyLg"
        color="neutralBase"
        aria-hidden
        style={[optionStyles.label, disabled && optionStyles.dimmed]}
      />
      <ToggleSwitch label={t(tl)} initialValue={initialValue} disabled={disabled} onValueChange={onChange} />
    </View>
  );
}

/**
 * On means muted, and Option turns that into volume 0. Without the video feature the row is left
 * out, and the stored volume stays as it is.
 */
export function MuteVideoOption(props: SwitchRow) {
  return useSelector(selectIsZyrCastVideoEnabled) && <SwitchOption {...props} tl="playlists.tv.muteVideos" />;
}

export const ShuffleOption = (props: SwitchRow) => <SwitchOption {...props} tl="common.shuffle" />;
