/*
 * Gathers the sample groups on one scrolling page, below a row of switches for the conditions they
 * are seen under. The switches for text size, connection and language dispatch ordinary actions to
 * the store, and their labels are read back from the app's state, so a label changes only once the
 * state has. The groups take no props and know nothing of the switches. Controls that no screen
 * uses are listed by name between the switches and the groups.
 */
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { useLargeText } from '@/components/shownState';
import { NText } from '@/components/text/NText';
import { SET_LANGUAGE_SETTING, SET_SETTINGS_SUCCESS, UPDATE_NETWORK_STATUS } from '@/core/actionTypes';
import { languageInTime } from '@/i18n/languageInTime';
import { type LanguageCode, languageCodes } from '@/i18n/languages';
import { color } from '@/kit/theme/colorPalette';
import { selectIsConnected, selectLanguageCode } from '@/state/selectors';
import { AnimationSamples } from './AnimationSamples';
import { ButtonSamples } from './ButtonSamples';
import { ColorSamples } from './ColorSamples';
import { DialogSamples } from './DialogSamples';
import { DisplaySamples } from './DisplaySamples';
import { FieldSamples } from './FieldSamples';
import { FormKitSamples } from './FormKitSamples';
import { GallerySamples } from './GallerySamples';
import { IconSamples } from './IconSamples';
import { KitButtonSamples } from './KitButtonSamples';
import { ModalSamples } from './ModalSamples';
import { PagingSamples } from './PagingSamples';
import { PhotoSamples } from './PhotoSamples';
import { PickerSamples } from './PickerSamples';
import { PictureSamples } from './PictureSamples';
import { RowSamples } from './RowSamples';
import { TextSamples } from './TextSamples';
import { ToastSamples } from './ToastSamples';
import { TooltipSamples } from './TooltipSamples';
import { unusedControls } from './unusedControls';

/** One entry a group of controls; a new control joins its group or opens another. */
const groups: Record<string, ComponentType> = {
  Buttons: ButtonSamples,
  Fields: FieldSamples,
  'Form kit': FormKitSamples,
  'Kit buttons': KitButtonSamples,
  Pickers: PickerSamples,
  Rows: RowSamples,
  Texts: TextSamples,
  Toasts: ToastSamples,
  Tooltips: TooltipSamples,
  Dialogs: DialogSamples,
  Windows: ModalSamples,
  Photos: PhotoSamples,
  Paging: PagingSamples,
  Gallery: GallerySamples,
  Display: DisplaySamples,
  Pictures: PictureSamples,
  Animations: AnimationSamples,
  Icons: IconSamples,
  Colours: ColorSamples,
};

/** Every control in all its states; "?platform=ios" in the URL shows the other look. */
export function ControlCatalogue() {
  const dispatch = useDispatch();
  // The text switch sends the current value as disableMobileEligibility: pressed at "Normal text"
  // it sends false, at "Large text" true. The setting is thus the opposite of the large text that
  // the press asks for.
  const largeText = useLargeText();
  // The connection switch sends the opposite of this value, which only changes the stored status
  // and not the network itself. A real change of the network may overwrite it.
  const isConnected = useSelector(selectIsConnected);
  // Marks the button of the current language by giving it the filled look; the others stay tonal.
  const shownLanguage = useSelector(selectLanguageCode);
  // The language is set only after languageInTime has resolved, so the page does not switch before
  // that step is done. If it rejects, nothing is dispatched and the old language stays.
  const showLanguage = (locale: LanguageCode) =>
    languageInTime(locale).then(() => dispatch({ type: SET_LANGUAGE_SETTING, payload: { locale } }));
  // Groups appear in the order they are written in the record, and each name serves as key, test
  // ID and heading, so renaming a group also changes the ID that tests look for. The component is
  // bound to the capitalised name Samples because JSX would take a lowercase one for a built-in
  // element.
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <View testID="switches" style={styles.switches}>
          <ButtonCTA
            type="tonal"
            size="small"
            text={largeText ? 'Large text' : 'Normal text'}
            onPress={() =>
              dispatch({
                type: SET_SETTINGS_SUCCESS,
                payload: { settings: { disableMobileEligibility: largeText } },
              })
            }
          />
          <ButtonCTA
            type="tonal"
            size="small"
            text={isConnected ? 'Online' : 'Offline'}
            onPress={() => dispatch({ type: UPDATE_NETWORK_STATUS, payload: !isConnected })}
          />
          {languageCodes.map(code => (
            <ButtonCTA
              key={code}
              type={code === shownLanguage ? 'filled-rounded' : 'tonal'}
              size="xsmall"
              text={code}
              onPress={() => showLanguage(code)}
            />
          ))}
        </View>
        <NText
          typeScale="bodySmall"
          text={`Offered, but unused by any screen: ${unusedControls.join(', ')}`}
        />
        {Object.entries(groups).map(([name, Samples]) => (
          <View key={name} testID={name} style={styles.group}>
            <NText typeScale="heading2" text={name} />
            <Samples />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The larger gap of 32 separates the groups, while 12 keeps a heading close to its own samples.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  content: { padding: 20, gap: 32 },
  switches: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  group: { gap: 12 },
});
