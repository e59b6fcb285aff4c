/*
 * Renders the display settings of a frame and, beneath them, the controls for its button, sound
 * and screen. The display switches are drawn for every frame, whereas the button picker and the
 * sliders depend on the feature names passed in. The controls take only setting names and texts;
 * their values come from the form context, so a provider must stand above this component.
 */
import { FrameSettingsPicker } from '../controls/FrameSettingsPicker';
import { FrameSettingsSlider, type FrameSettingsSliderProps } from '../controls/FrameSettingsSlider';
import { FrameSettingsSwitch } from '../controls/FrameSettingsSwitch';
import { SectionLabelBar } from './SectionLabelBar';

/** A model that has one names it among its features. */
const sliders: FrameSettingsSliderProps[] = [
  { name: 'volume', titleTl: 'common.volume', max: 10, minIcon: 'volume-low', maxIcon: 'volume' },
  {
    name: 'brightness',
    titleTl: 'common.brightness',
    max: 100,
    minIcon: 'brightness-low',
    maxIcon: 'brightness',
  },
  {
    name: 'saturation',
    titleTl: 'common.saturation',
    max: 100,
    minIcon: 'saturation-low',
    maxIcon: 'saturation',
  },
  { name: 'contrast', titleTl: 'common.contrast', max: 100, minIcon: 'contrast-low', maxIcon: 'contrast' },
  { name: 'hue', titleTl: 'common.hue', max: 100, minIcon: 'color-hue-low', maxIcon: 'color-hue' },
];

/**
 * The sliders keep the order of the table above, whatever the order of `features`: ['hue',
 * 'volume'] draws volume first and then hue.
 */
export function DisplaySections({ features }: { features: readonly string[] }) {
  // Decides both the heading of the second section and whether the button picker stands under it.
  const hasButton = features.includes('custom_remote_button');
  // The clock switch and the picker inside it write the same setting, as do the two for captions.
  // Off writes 'disabled', on writes 'enabled', and any other stored value also counts as on and
  // keeps the picker visible. `showAlert` uses the texts 'true' and 'false' instead, so it
  // overrides both defaults.
  return (
    <>
      <SectionLabelBar tl="common.displaySettings" />
      <FrameSettingsSwitch name="clockSlideshow" titleTl="common.clock" hasChoices>
        <FrameSettingsPicker name="clockSlideshow" list="clockSlideshowDisplay" spokenTl="common.clock" />
      </FrameSettingsSwitch>
      <FrameSettingsSwitch name="captions" titleTl="contents.caption" hasChoices>
        <FrameSettingsPicker name="captions" list="captionSize" spokenTl="contents.caption" />
      </FrameSettingsSwitch>
      <FrameSettingsSwitch
        name="showAlert"
        titleTl="common.connectivityStatus"
        onValue="true"
        offValue="false"
      />
      <SectionLabelBar tl={hasButton ? 'common.buttonAudioScreen' : 'common.audioScreen'} />
      {hasButton && <FrameSettingsPicker name="customButton" titleTl="common.customButton" />}
      {sliders
        .filter(({ name }) => features.includes(name))
        .map(slider => (
          <FrameSettingsSlider key={slider.name} {...slider} />
        ))}
    </>
  );
}
