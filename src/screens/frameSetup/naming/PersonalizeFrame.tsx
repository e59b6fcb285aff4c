/*
 * Asks for the name, place and time zone of a frame that has just been paired. The answers live in
 * local state, start from the user's first name and the device's time zone, and reach the frame
 * through `useContinue` when the button is pressed. Going back skips that step: it returns to the
 * first screen and makes this frame the current one without sending the answers. `useFinishSetup`
 * handles what has to happen on leaving.
 */
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { FieldScroll } from '@/components/pages/FieldScroll';
import { KeyboardSpace } from '@/components/pages/KeyboardSpace';
import { MultiSelectPicker } from '@/components/pickers/MultiSelectPicker';
import { useLargeText } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import * as types from '@/core/actionTypes';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { KitTextInput } from '@/kit/forms/KitTextInput';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { FONT_FAMILY_TITLE } from '@/platform/appConfig';
import { deviceInfo } from '@/platform/deviceInfo';
import { listedZoneOf, timeZoneOptions } from '@/screens/frameSettings/shared/timeZones';
import { useSteeredBack } from '@/screens/members/shared/useSteeredBack';
import { selectUserProfile } from '@/state/account/accountSelectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { SetupButton } from '../SetupButton';
import { SetupText } from '../SetupText';
import { useContinue } from './useContinue';
import { useFinishSetup } from './useFinishSetup';

/**
 * Stands outside the component, so the header gets the same function on each run of the effect. It
 * reads `styles`, which is defined further down; that works because the function runs after the
 * module has loaded.
 */
const headerTitle = () => (
  <LegacyTText
    tl="frames.personalizeYourFrame"
    color="black"
    accessibilityRole="header"
    style={styles.title}
  />
);

const Question = ({ tl }: { tl: TextKey }) => (
  <SetupText size="subhead" color="black" textAlign="left" tl={tl} style={styles.question} />
);

export function PersonalizeFrame() {
  // Just the id is taken from the route's frame.
  const { id } = useRouteParams<'PersonalizeFrame'>().frame;
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const isLarge = useLargeText();
  const t = useTranslate();
  const userFirstName = useSelector(selectUserProfile)?.first_name ?? '';
  // The initialiser runs once, on the first render. A profile that arrives later through
  // `GET_USER_PROFILE` does not change the suggested name, so it cannot overwrite what the user
  // has typed. Without a profile the text is built with an empty first name.
  const [name, setName] = useState(() => t('frames.userPairFrame', { userFirstName }));
  const [location, setLocation] = useState('');
  // This state also forms the translation key of the picker's label, so each value put into it
  // passes through `listedZoneOf`, here and in the picker's `onChange`.
  const [timezone, setTimezone] = useState(() => listedZoneOf(deviceInfo.timeZoneName()));
  // The options are built from translated texts, so they are rebuilt when `t` changes and not on
  // every key press in the fields.
  const zones = useMemo(() => timeZoneOptions(t), [t]);
  // Gets a new settings object on each render, so that a press sends what the fields hold at that
  // time.
  const goOn = useContinue(id, { name, location, timezone });
  const fieldLook = { mobileLegibilityDisabled: !isLarge, fontSize: isLarge ? 20 : 18, style: styles.field };

  useFinishSetup(id);
  // Asks for fresh frames and the profile, then removes both forms of the header's back button:
  // the native one and any custom one on the left.
  useEffect(() => {
    dispatch({ type: types.GET_FRAMES });
    dispatch({ type: types.GET_USER_PROFILE });
    navigation.setOptions({ headerTitle, headerBackVisible: false, headerLeft: () => null });
  }, [dispatch, navigation]);
  // Takes the place of the usual back step, which would lead into the set-up again. The screens
  // are popped first; then the frame becomes the current one and is recorded as the last one
  // accessed.
  useSteeredBack(() => {
    navigation.popToTop();
    dispatch({ type: types.SET_CURRENT_FRAME, payload: { id } });
    dispatch({
      type: types.UPDATE_LAST_ACCESSED_FRAME,
      payload: { frameId: id, lastAccessedFrameProp: 'last_accessed_frame' },
    });
  });

  // The footer keeps at least 55 below it: an inset of 34 gives 55, an inset of 60 gives 60.
  // Continue is disabled while the name is empty, but the location may stay empty. If the picker
  // reports no key, the zone chosen before is kept.
  return (
    <View style={styles.page}>
      <FieldScroll contentContainerStyle={styles.form}>
        <Question tl="frames.letsNameYourNewFrame" />
        <KitTextInput
          testID="FrameName"
          placeholder={t('frames.frameName')}
          value={name}
          onChangeText={setName}
          {...fieldLook}
        />
        <Question tl="frames.whereIsThisFrameLocated" />
        <KitTextInput
          testID="FrameLocation"
          placeholder={t('frames.frameLocation2')}
          accessibilityLabel={t('frames.frameLocation')}
          value={location}
          onChangeText={setLocation}
          {...fieldLook}
        />
        <Question tl="common.timezone" />
        <MultiSelectPicker
          testID="Timezone"
          data={{ [timezone]: t(`frameSettings.timezone.${timezone}`) }}
          options={zones}
          maxNumberSelected={1}
          canUnselect={false}
          closeOnSelect
          fullscreen
          fullscreenTitle={t('common.timezone')}
          itemNumberOfLines={1}
          pickerBarStyle={styles.field}
          onChange={keys => setTimezone(listedZoneOf(keys?.[0] ?? timezone))}
        />
      </FieldScroll>
      <View style={[styles.footer, { paddingBottom: Math.max(55, bottom) }]}>
        <SetupButton testID="Continue" tl="common.continue" disabled={name === ''} onPress={goOn} />
        <SetupText size="footnote" tl="frames.youCanSetUpLaterInSettings" />
      </View>
      <KeyboardSpace />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  title: { fontFamily: FONT_FAMILY_TITLE, fontSize: 20, lineHeight: 28 },
  form: { paddingHorizontal: 24, paddingBottom: 24 },
  question: { marginTop: 24, marginBottom: 8 },
  field: { minHeight: 48 },
  footer: { gap: 12, paddingTop: 8, paddingHorizontal: 40 },
});
