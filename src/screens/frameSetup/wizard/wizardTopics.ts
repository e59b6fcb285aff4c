/*
 * Picture, title and description for the wizard's sensor and schedule pages, looked up by page
 * group. Two small builders fill in what their pages share: the description for sensors, the title
 * for schedules.
 */
import type { ComponentType } from 'react';
import {
  ActivitySensorPicture,
  MotionSensorPicture,
  SleepScheduleRegularPicture,
  SleepScheduleSilverPicture,
  TouchFramePicture,
} from '@/assets/pictures/wizardPictures';
import type { TextKey } from '@/i18n/i18n';
import type { PageGroup } from './wizardSteps';

interface Topic {
  Picture: ComponentType;
  title: TextKey;
  description: TextKey;
}

const sensor = (Picture: ComponentType, title: TextKey): Topic => ({
  Picture,
  title,
  description: 'frames.wizardSetupDescription01',
});

const schedule = (Picture: ComponentType, description: TextKey): Topic => ({
  Picture,
  title: 'frames.wizardSetupTitle03',
  description,
});

/**
 * One object serves both the touch and the silver group, so a change here shows in both.
 */
const silverSchedule = schedule(SleepScheduleSilverPicture, 'frames.wizardSetupDescription02');

/**
 * The Record type makes the compiler demand an entry for every page group, so a new group cannot
 * be left without pages.
 */
export const wizardTopics: Record<PageGroup, { sensor: Topic; schedule: Topic }> = {
  touch: { sensor: sensor(TouchFramePicture, 'frames.wizardSetupTitle01'), schedule: silverSchedule },
  silver: { sensor: sensor(ActivitySensorPicture, 'frames.wizardSetupTitle01'), schedule: silverSchedule },
  regular: {
    sensor: sensor(MotionSensorPicture, 'frames.wizardSetupTitle02'),
    schedule: schedule(SleepScheduleRegularPicture, 'frames.wizardSetupDescription03'),
  },
};
