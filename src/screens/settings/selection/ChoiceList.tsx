import { type ReactElement, useRef } from 'react';
import { FlatList } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLargeText } from '@/components/shownState';
import { OptionRow } from '@/kit/pickers/OptionRow';
import { useAppNavigation } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { settingsPage } from '../settingsPage';
import { useConnectionProbe } from '../useOfflineToast';

interface ChoiceListProps<Value> {
  choices: readonly { value: Value; label: string }[];
  marked: Value | undefined;
  /** Runs at most once, when the connection has been confirmed; the screen then closes. */
  onChoose: (value: Value) => void;
  numberOfLines?: number;
  empty?: ReactElement;
}

/** A screen that changes one preference with a single tap. */
export function ChoiceList<Value extends string | number>(props: ChoiceListProps<Value>) {
  const { choices, marked, onChoose, numberOfLines = 1, empty } = props;
  const { isFocused } = useAppNavigation();
  const close = useCloseScreen();
  const probe = useConnectionProbe();
  const { bottom } = useSafeAreaInsets();
  const textStyle = useLargeText() ? 'headline' : 'body';
  const isBusy = useRef(false);

  async function choose(value: Value) {
    if (isBusy.current) return;
    isBusy.current = true;
    if ((await probe()) && isFocused()) {
      onChoose(value);
      close();
    } else {
      isBusy.current = false;
    }
  }
  return (
    <FlatList
      data={choices}
      keyExtractor={({ value }) => String(value)}
      initialNumToRender={20}
      keyboardShouldPersistTaps="handled"
      style={settingsPage.page}
      contentContainerStyle={{ paddingBottom: bottom }}
      ListEmptyComponent={empty}
      renderItem={({ item: { value, label } }) => (
        <OptionRow
          label={label}
          isChosen={value === marked}
          isLast={false}
          isExclusive
          textStyle={textStyle}
          numberOfLines={numberOfLines}
          onPress={() => choose(value)}
        />
      )}
    />
  );
}
