import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectIsGiftingEnabled } from '@/state/selectors';
import { useWelcomeChoices } from './useWelcomeChoices';
import { NewWelcomeOption, OldWelcomeOption } from './WelcomeOption';
import { type Choice, newRows, oldRows } from './welcomeRows';

interface WelcomeOptionsProps {
  /** Until the rows take their room; they fade in later still. */
  delayMs?: number;
  hasShareOption?: boolean;
}

export function WelcomeOptions({ delayMs = 1500, hasShareOption = true }: WelcomeOptionsProps) {
  const isNew = useSelector(selectIsGiftingEnabled);
  const choose = useWelcomeChoices();
  const [isVisible, setIsVisible] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsVisible(true), delayMs);
    return () => clearTimeout(timer);
  }, [delayMs]);
  if (!isVisible) return null;

  const isOffered = ({ choice }: { choice: Choice }) => hasShareOption || choice !== 'share';
  return (
    <View style={styles.list}>
      {isNew
        ? newRows
            .filter(isOffered)
            .map(row => <NewWelcomeOption key={row.choice} {...row} onPress={choose[row.choice]} />)
        : oldRows
            .filter(isOffered)
            .map(row => <OldWelcomeOption key={row.choice} {...row} onPress={choose[row.choice]} />)}
    </View>
  );
}

const styles = StyleSheet.create({ list: { padding: 16, gap: 16 } });
