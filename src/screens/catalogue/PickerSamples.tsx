/*
 * Shows the pickers, switches, checkboxes and sliders in one column, in states such as
 * preselected, empty, busy and full screen. The option lists are made once at module load, while
 * the texts from useTranslate are looked up during rendering. Two pieces of state live here: the
 * hour chosen in one picker and a flag shared by two checkboxes. Several of the other controls get
 * a fixed value and no change handler, so this component keeps nothing for them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/components/forms/Checkbox';
import { CompactMultiSelectPicker } from '@/components/pickers/CompactMultiSelectPicker';
import { MultiSelectPicker } from '@/components/pickers/MultiSelectPicker';
import { getLocationSectionOptions } from '@/i18n/countryChoices';
import { useTranslate } from '@/i18n/useTranslate';
import { InputGroup } from '@/kit/forms/InputGroup';
import { KitPicker } from '@/kit/forms/KitPicker';
import { KitSlider } from '@/kit/forms/KitSlider';
import { KitSwitch } from '@/kit/forms/KitSwitch';
import { SectionLabel } from '@/kit/forms/SectionLabel';

/**
 * The index becomes the value, so Monday is 0 and Sunday is 6. The keys 0 and 6 in the data of the
 * compact picker refer to these values and must change with the order of the list.
 */
const days = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'].map(
  (label, value) => ({ value, label }),
);
/**
 * Values run from 0 to 23 and stay numbers, while the labels are padded to two digits: 7 is shown
 * as "07". Two pickers share this list.
 */
const hours = Array.from({ length: 24 }, (_, hour) => ({
  value: hour,
  label: String(hour).padStart(2, '0'),
}));
/**
 * Takes the first entry of the result for 'GB', once at module load, and hands it to the place
 * picker as its options.
 */
const places = getLocationSectionOptions('GB')[0];
/**
 * A long German sentence, used as the title of one group and as the description of another, shows
 * how these texts wrap beside or above a control.
 */
const long = 'Benachrichtigungen über neue Fotos auf diesem Bilderrahmen erhalten';

export function PickerSamples() {
  const t = useTranslate();
  // Starts at a value that exists in hours, so the picker opens on "07". The setter is passed
  // directly as onChange and stores the number it receives.
  const [hour, setHour] = useState(7);
  // One flag drives two checkboxes, so exactly one of them is checked. The second shows the
  // negation and negates again what it reports: when it reports true, the flag becomes false and
  // the first loses its tick. Dropping either negation would break the pair.
  const [isChecked, setIsChecked] = useState(true);
  return (
    <View style={styles.column}>
      <CompactMultiSelectPicker
        testID="SampleDays"
        data={{ 0: 'Monday', 6: 'Sunday' }}
        options={days}
        textColor="textMistBlue05"
        closeText={t('common.ok')}
      />
      <MultiSelectPicker
        testID="SamplePlace"
        data={{}}
        options={places}
        fullscreen
        fullscreenTitle={t('users.location')}
        placeholder={t('users.country')}
        enableSearchBar
        searchBarPlaceholder={t('common.country')}
        searchListEmptyText={t('common.noResult')}
        maxNumberSelected={1}
        canUnselect={false}
        closeOnSelect
      />
      <MultiSelectPicker
        data={{}}
        options={[]}
        placeholder="Finding your country…"
        removeArrow
        showActivity
      />
      <View style={styles.row}>
        <KitPicker
          testID="Hour"
          placeholder="Stunden nach der letzten Bewegung"
          showTitle
          value={hour}
          onChange={setHour}
          options={hours}
          style={styles.wide}
        />
        <KitPicker value={30} options={[{ value: 30, label: '30' }]} withArrow style={styles.digits} />
      </View>
      <KitPicker fullscreen placeholder="Sleep time" options={hours} closeOnChange canHaveNoSelectedItems />
      <View>
        <SectionLabel text="Sleep schedule" />
        <InputGroup horizontal>
          <InputGroup.Title>{long}</InputGroup.Title>
          <KitSwitch value accessibilityLabel="Notifications" />
        </InputGroup>
        <InputGroup>
          <InputGroup.Title>{t('common.volume')}</InputGroup.Title>
          <InputGroup.Description>{long}</InputGroup.Description>
          <KitSlider
            name={t('common.volume')}
            minimumIcon="volume-mute"
            maximumIcon="volume-up"
            maximumValue={10}
            step={1}
            value={4}
          />
        </InputGroup>
      </View>
      <View style={styles.row}>
        <KitSwitch accessibilityLabel="Off" />
        <KitSwitch value withEye accessibilityLabel="Visible" />
        <KitSwitch withEye accessibilityLabel="Hidden" />
        <Checkbox accessibilityLabel="One" checked={isChecked} onToggle={setIsChecked} color="blue" />
        <Checkbox
          accessibilityLabel="The other"
          checked={!isChecked}
          onToggle={checked => setIsChecked(!checked)}
          color="blue"
        />
      </View>
      <KitSlider
        vertical
        name={t('common.volume')}
        minimumIcon="volume-mute"
        maximumIcon="volume-up"
        maximumValue={10}
        value={7}
        sliderHeight={180}
      />
    </View>
  );
}

/**
 * In a row, wide takes the space that is left over, while digits keeps its picker at 56, enough to
 * try a two-digit value beside a long placeholder.
 */
const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  wide: { flex: 1 },
  digits: { width: 56 },
});
