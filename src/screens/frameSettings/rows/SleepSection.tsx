import { config } from '@/platform/appConfig';
import { FrameSettingsPicker } from '../controls/FrameSettingsPicker';
import { FrameSettingsSwitch } from '../controls/FrameSettingsSwitch';
import { FrameSettingsTimePicker } from '../controls/FrameSettingsTimePicker';
import { SectionLabelBar } from './SectionLabelBar';

/** A minute or less is for testing the sensor. */
const isSleepTimeOffered = (seconds: string) =>
  Number(seconds) > 60 || config.env === 'rnd' || config.env === 'qa';

export function SleepSection({ features }: { features: readonly string[] }) {
  const hasSensor = features.includes('motion_sensor');
  const hasMicrophone = features.includes('microphone');
  const sensorTl = hasSensor ? 'common.motionSensor' : 'common.activitySensor';
  return (
    <>
      <SectionLabelBar tl="common.sleepMode" />
      <FrameSettingsSwitch name="sleepInterval" titleTl="common.sleepSchedule">
        <FrameSettingsTimePicker name="sleepIntervalStartTime" titleTl="common.sleepStart" />
        <FrameSettingsTimePicker name="sleepIntervalEndTime" titleTl="common.sleepEnd" />
      </FrameSettingsSwitch>
      {(hasSensor || hasMicrophone) && (
        <FrameSettingsSwitch name="sleepWhenNoMotionDetected" titleTl={sensorTl} offValue="-1" hasChoices>
          <FrameSettingsPicker name="sleepMotionTime" spokenTl={sensorTl} isOffered={isSleepTimeOffered} />
          {hasMicrophone && <FrameSettingsPicker name="soundSensitivity" spokenTl={sensorTl} />}
        </FrameSettingsSwitch>
      )}
      <FrameSettingsPicker name="sleepClock" titleTl="frames.whenFrameSleep" />
      <FrameSettingsPicker name="mostRecentTimeSpan" titleTl="frames.whenFrameWakeUp" />
    </>
  );
}
