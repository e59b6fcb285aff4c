/*
 * Leads through two topics, the sensor and then the schedule, each with an offer followed by a
 * form. `useWizard` owns the step and handles the buttons; this screen turns the step into a
 * picture, texts and controls. Texts and pictures also depend on the page group, which comes from
 * the features of the frame's model. The forms receive `send` from the same hook.
 */
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { NoInternetBar } from '@/components/NoInternetBar';
import { LegacyTText } from '@/components/text/LegacyTText';
import { useNewHeading } from '@/components/useFrontAnnouncement';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color, transparentize } from '@/kit/theme/colorPalette';
import { useRouteParams } from '@/navigation/navigation';
import { FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import { useSelectFrame, useSelectFrameSpecs } from '@/state/frames/frameHooks';
import { selectIsConnected } from '@/state/selectors';
import { SetupButton } from '../SetupButton';
import { ScheduleForm } from './ScheduleForm';
import { SensorPicker } from './SensorPicker';
import { useWizard } from './useWizard';
import { pageGroupOf } from './wizardSteps';
import { wizardTopics } from './wizardTopics';

/**
 * Replaces the usual gap of 24 while offline, so that the buttons stay clear of the bar. With a
 * bottom inset of 34 the padding is 90 instead of 58.
 */
const ABOVE_OFFLINE_BAR = 56;

export function PersonalizeFrameWizard() {
  const { frameId } = useRouteParams<'PersonalizeFrameWizard'>();
  const { step, send, press } = useWizard(frameId);
  // The frame may not be in the store; an empty model then goes to the specs lookup, and
  // `pageGroupOf` has to cope with undefined features.
  const model = useSelectFrame(frameId)?.model ?? '';
  const group = pageGroupOf(useSelectFrameSpecs(model)?.features);
  // Steps 0 and 1 belong to the sensor, 2 and 3 to the schedule. Even steps make the offer, with
  // "try it" and "not now"; odd steps show the form, with "continue". Step 2, for example, shows
  // the schedule's picture and two buttons, and step 3 keeps the picture but adds `ScheduleForm`.
  const { Picture, title, description } = wizardTopics[group][step < 2 ? 'sensor' : 'schedule'];
  const { top, bottom } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const gap = useSelector(selectIsConnected) ? 24 : ABOVE_OFFLINE_BAR;
  const t = useTranslate();
  // The title is the same for both steps of a topic, so the step is passed along to mark the move
  // from offer to form.
  useNewHeading(t(title), step);

  // The back button is placed absolutely and comes after the scroll view, so it stays above the
  // picture while the content scrolls. Its top is at least 30: an inset of 0 gives 30, an inset of
  // 47 gives 57. The side padding of the buttons grows with the window, so a width of 350 leaves
  // 50 on each side.
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <ScrollView bounces={false} style={styles.upper}>
        <View style={styles.picture}>
          <Picture />
        </View>
        <View style={styles.texts}>
          <LegacyTText
            tl={title}
            textStyle="title3"
            color="black"
            textAlign="center"
            accessibilityRole="header"
            style={styles.title}
          />
          {step === 1 && <SensorPicker send={send} />}
          {step === 3 && <ScheduleForm frameId={frameId} send={send} />}
          <LegacyTText tl={description} color="mistBlue05" textAlign="center" />
        </View>
      </ScrollView>
      <View style={[styles.buttons, { paddingHorizontal: width / 7, paddingBottom: gap + bottom }]}>
        {step % 2 === 0 ? (
          <>
            <SetupButton shadow="color" tl="frames.wizardTryIt" onPress={() => press('tryIt')} />
            <SetupButton color="white" tl="frames.wizardNotNow" onPress={() => press('notNow')} />
          </>
        ) : (
          <SetupButton shadow="color" tl="common.continue" onPress={() => press('continue')} />
        )}
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('common.goBack')}
        onPress={() => press('back')}
        style={[styles.back, { top: Math.max(30, top + 10) }]}
      >
        <View style={styles.disc}>
          <LumoraIcon name="arrow-left" size={20} color="white" />
        </View>
      </Pressable>
      <NoInternetBar />
    </View>
  );
}

/**
 * The disc of 34 with a padding of 5 all round makes the back button's touch area 44 by 44. The
 * radius of 17 is half the disc's width, which makes it a circle.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  upper: { flex: 1 },
  picture: { height: 220 },
  texts: { gap: 16, padding: 32 },
  title: { fontFamily: FONT_FAMILY_BODY_BOLD },
  buttons: { minHeight: '20%', gap: 12, paddingTop: 12 },
  back: { position: 'absolute', left: 10, padding: 5 },
  disc: {
    width: 34,
    height: 34,
    borderRadius: 17,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: transparentize(color.black, 50),
  },
});
