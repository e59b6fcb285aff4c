/*
 * Shows country pickers in one form, followed by the form kit's buttons, menu rows, avatars,
 * progress circles and covers. The pickers share one set of properties and differ in name and
 * state. The check button submits the form by its name, which gives the failing picker's validator
 * a reason to run. The other controls have no effect beyond their own look.
 */
import { StyleSheet, View } from 'react-native';
import { UserAvatar } from '@/components/avatar/UserAvatar';
import { FormKitButton } from '@/components/forms/FormKitButton';
import { FormKitLoading } from '@/components/forms/FormKitLoading';
import { Form, Picker } from '@/components/forms/formFieldBindings';
import { CoverImage } from '@/components/image/CoverImage';
import { SvgProgressCircle } from '@/components/loader/SvgProgressCircle';
import { MenuItem } from '@/components/rows/MenuItem';
import { getCountries } from '@/i18n/countryChoices';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import { submitForm } from '@/state/forms/forms';
import { samplePhoto } from './samplePhoto';

/**
 * Given both to the form and to submitForm, so the two must use the same string.
 */
const FORM = 'CountrySamples';
const pages = ['Albums', 'Frames', 'Friends'];
/**
 * A picker stores the option's name, as its valueKey says, and not the displayed label, so this
 * must be a name found among the countries.
 */
const initialValues = { chosen: 'Germany' };
/**
 * Takes no value and returns the message every time, so choosing a country does not clear the
 * error.
 */
const missing = () => 'Please choose a country';

export function FormKitSamples() {
  const t = useTranslate();
  // Built on each render, so the country list is asked for again whenever the component renders.
  // Every option is a shallow copy, which keeps the pickers from holding the very objects that
  // getCountries returned.
  const country = {
    title: 'Country',
    placeholder: 'Choose a country',
    options: getCountries().map(one => ({ ...one })),
    labelKey: 'displayName',
    valueKey: 'name',
  };
  // The translated word is the form's key: when a change of language changes the word, React
  // mounts the form anew instead of updating it. The disabled picker sets its placeholder after
  // the spread, so it replaces the shared one.
  return (
    <>
      <Form key={t('users.country')} form={FORM} initialValues={initialValues} style={styles.column}>
        <Picker name="country" {...country} />
        <Picker name="chosen" {...country} />
        <Picker name="wrong" {...country} highlight validate={missing} />
        <Picker name="fixed" {...country} disabled placeholder="Not to be changed" />
      </Form>
      <View style={styles.row}>
        <FormKitButton text="Check" onPress={() => submitForm(FORM)} />
        <FormKitButton text="Send" icon="photo-send" />
        <FormKitButton text="Disabled" disabled />
        <FormKitButton text="Loading" loading />
        <FormKitButton text="A link" type="link" color="blue" />
      </View>
      <View style={styles.menu}>
        {pages.map(page => (
          <MenuItem key={page} onClick={() => undefined}>
            {page}
          </MenuItem>
        ))}
      </View>
      <View style={styles.row}>
        <UserAvatar size={50} firstName="ann" lastName="lind" bgColor="menuBlue" color="white" />
        <UserAvatar size={72} firstName="Katrin" bgColor="mistBlue02" />
        <SvgProgressCircle aria-label="Upload" progress={0.35} showsText />
        <SvgProgressCircle aria-label="Upload" progress={0.8} size={40} thickness={4} color={color.green} />
        <SvgProgressCircle aria-label="Upload" />
      </View>
      <View style={styles.row}>
        <View style={styles.cover}>
          <CoverImage
            source={{ uri: samplePhoto(3) }}
            resizeMode="cover"
            style={styles.fill}
            transform={[]}
          />
          <FormKitLoading overlay size="large" />
        </View>
        <View style={styles.cover}>
          <CoverImage source={{ uri: '/desk/never' }} resizeMode="cover" style={styles.fill} transform={[]} />
        </View>
        <View style={styles.cover}>
          <FormKitLoading />
        </View>
      </View>
    </>
  );
}

/**
 * Covers are clipped to a rounded box of 104 by 78, and the image fills that box, which lets the
 * loading overlay lie over it.
 */
const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  menu: { borderRadius: 12, overflow: 'hidden', backgroundColor: color.menuBlue },
  cover: { width: 104, height: 78, borderRadius: 8, overflow: 'hidden', backgroundColor: color.mistBlue01 },
  fill: { width: '100%', height: '100%' },
});
