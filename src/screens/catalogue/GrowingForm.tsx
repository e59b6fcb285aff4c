/*
 * Toggles a paragraph of twenty repeated phrases between a heading and a button, so that each
 * press makes the form taller or shorter.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { NText } from '@/components/text/NText';

/** Changes its height, which its sheet follows. */
export function GrowingForm() {
  // Also picks the button's caption, which names the change the next press makes.
  const [isLong, setIsLong] = useState(false);
  return (
    <View style={{ gap: 16 }}>
      <NText text="A form of the caller" typeScale="heading3" />
      {isLong && <NText text={'One more line. '.repeat(20)} />}
      <ButtonCTA text={isLong ? 'Less' : 'More'} onPress={() => setIsLong(!isLong)} />
    </View>
  );
}
