import { memo } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useLargeText } from '@/components/shownState';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';

/** The id of an album, or the user name of a friend. */
export type ReceiverId = number | string;

interface ReceiverRowProps {
  id: ReceiverId;
  name: string;
  isSelected: boolean;
  /** Stands for every row of its section. */
  isAll: boolean;
  disabled: boolean;
  onPress: (id: ReceiverId) => void;
}

/** An album, a friend or all of one kind, to tick. */
export const ReceiverRow = memo(function ReceiverRow(props: ReceiverRowProps) {
  const { id, name, isSelected, isAll, disabled, onPress } = props;
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      accessibilityLabel={name}
      aria-checked={isSelected}
      activeOpacity={0.7}
      onPress={() => onPress(id)}
      disabled={disabled}
      style={[styles.row, isAll && styles.all]}
    >
      <LumoraIcon
        name={isSelected ? 'checkbox-radiobtn-on' : 'checkbox-circle-off'}
        testID={isSelected ? 'CheckboxRadiobtnOn' : 'CheckboxCircleOff'}
        size={24}
        color={isSelected ? 'blue' : 'grey02'}
      />
      <KitText
        textStyle={useLargeText() ? 'headline' : 'body'}
        color="mistBlue05"
        numberOfLines={1}
        style={styles.name}
      >
        {name}
      </KitText>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  row: {
    height: 52,
    marginLeft: 16,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: color.grey01,
  },
  all: { height: 50 },
  name: { flex: 1, marginHorizontal: 12 },
});
