/*
 * Shows an option as a pressable row with its title, the current value beneath it and, unless
 * disabled, an arrow. The component remembers the value it last showed, so it can tell a change
 * from the first render and let only a changed value slide in.
 */
import { useState } from 'react';
import { View } from 'react-native';
import Animated, { FadeInLeft } from 'react-native-reanimated';
import { ActionButton } from '@/components/buttons/ActionButton';
import { NText } from '@/components/text/NText';
import { isTextKey, type TextKey } from '@/i18n/i18n';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { optionStyles } from './optionStyles';

interface ButtonOptionProps {
  tl: TextKey;
  /** A running cast may report a value that has no text; the row then shows the bare value. */
  descriptionTl: string;
  onPress: () => void;
  /**
   * Travels to ActionButton in the rest props, together with onPress.
   */
  onPressDisabled?: () => void;
  disabled?: boolean | undefined;
}

const arrival = FadeInLeft.delay(150);

/** An option whose value stands under its title. */
export function ButtonOption({ tl, descriptionTl, disabled = false, ...presses }: ButtonOptionProps) {
  const [shown, setShown] = useState({ descriptionTl, hasChanged: false });
  // Setting state during render makes React start over before it draws the children, so the new
  // key and its entering animation arrive together. The comparison ends the loop, as the second
  // pass finds both values equal.
  if (shown.descriptionTl !== descriptionTl) setShown({ descriptionTl, hasChanged: true });
  // A value without a text is cut down to what follows its last dot: if 'playlists.tv.interval.45'
  // is no text key, the row shows 45.
  const description = isTextKey(descriptionTl)
    ? { tl: descriptionTl }
    : { text: descriptionTl.split('.').pop() };
  return (
    <ActionButton {...presses} disabled={disabled} throttleTime={800} style={optionStyles.row}>
      <View style={[optionStyles.label, disabled && optionStyles.dimmed]}>
        <NText tl={tl} typeScale="bodyLg" color="neutralBase" />
        <Animated.View key={shown.descriptionTl} entering={shown.hasChanged ? arrival : undefined}>
          <NText {...description} typeScale="bodySmall" color="neutralLight" />
        </Animated.View>
      </View>
      {!disabled && <LumoraIcon name="arrow-right-thick-small" size={20} color="neutralLight" />}
    </ActionButton>
  );
}
