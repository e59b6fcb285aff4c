/*
 * Lays out the app's buttons in their variants for comparison by eye. The main button is shown
 * from its own tables of looks and sizes: first each look in four states, then each size in a
 * single look. Fixed samples of the other buttons follow, with icons, disabled, loading or in a
 * group with a divider. No sample has a press handler here, so pressing one starts nothing from
 * this screen.
 */
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@/components/buttons/ActionButton';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { ButtonDivider } from '@/components/buttons/ButtonDivider';
import { type ButtonSize, type ButtonType, buttonLooks, buttonSizes } from '@/components/buttons/buttonLooks';
import { CloseButton } from '@/components/buttons/CloseButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { HeaderClose } from '@/components/headers/HeaderClose';
import { NText } from '@/components/text/NText';

/**
 * Read from the table itself, so a look added there appears here without a change. Object.keys
 * returns plain strings, hence the cast.
 */
const types = Object.keys(buttonLooks) as ButtonType[];
const sizes = Object.keys(buttonSizes) as ButtonSize[];

/**
 * Looks and sizes are listed one after the other, not crossed: five looks and three sizes would
 * give 5 × 4 + 3 = 23 buttons, where crossing them would give 60.
 */
export function ButtonSamples() {
  return (
    <View style={styles.column}>
      {types.map(type => (
        <View key={type} style={styles.column}>
          <NText typeScale="bodyxs" color="grey600" text={type} />
          <View style={styles.row}>
            <ButtonCTA type={type} size="small" tl="common.save" />
            <ButtonCTA type={type} size="small" tl="common.delete" destructive />
            <ButtonCTA type={type} size="small" tl="common.save" disabled />
            <ButtonCTA type={type} size="small" tl="common.save" loading />
          </View>
        </View>
      ))}
      {sizes.map(size => (
        <ButtonCTA key={size} type="filled-rounded" size={size} tl="common.save" iconName="plus-thick" />
      ))}
      <ButtonCTA tl="common.next" iconName="arrow-right-thick" iconPosition="trailing" checkConnection />
      <PrimaryButton tl="common.continue" checkConnection />
      <PrimaryButton tl="common.continue" iconName="photo-add" iconSize={20} />
      <PrimaryButton tl="common.continue" disabled />
      <PrimaryButton tl="common.continue" loading />
      <SecondaryButton tl="common.cancel" />
      <View>
        <ActionButton>
          <NText tl="common.edit" color="teal700" />
        </ActionButton>
        <ButtonDivider />
        <ActionButton>
          <NText tl="common.delete" color="red" />
        </ActionButton>
      </View>
      <View style={styles.row}>
        <CloseButton />
        <HeaderClose />
        <HeaderClose params={{ disableBackButton: true }} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, alignItems: 'center' },
});
