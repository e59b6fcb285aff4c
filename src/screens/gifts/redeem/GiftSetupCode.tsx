import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { WizardPage } from '@/components/wizard/WizardPage';
import { leadingAndLast } from '@/core/leadingAndLast';
import { useTranslate } from '@/i18n/useTranslate';
import type { TextInput } from '@/kit/text/TextInput';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { useToast } from '@/state/notifications/toastHooks';
import { CODE_LENGTH, type CodeEntry, emptyEntry, eraseIn, NO_BOX, typeInto } from './codeEntry';
import { TFCode } from './TFCode';

const TOAST_PAUSE_MS = 4000;
const boxes = Array.from({ length: CODE_LENGTH }, (_, index) => index);

export function GiftSetupCode() {
  const t = useTranslate();
  const { frameId = '' } = useRouteParams<'GiftSetupCode'>();
  const navigation = useAppNavigation();
  const toast = useToast();
  const inputs = useRef<(TextInput | null)[]>([]);
  const [entry, setEntry] = useState(emptyEntry);
  const giftCode = entry.characters.join('');
  const [sayIncomplete] = useState(() =>
    leadingAndLast(() => {
      toast.fail(t('gifting.errorGiftCode'));
    }, TOAST_PAUSE_MS),
  );

  function change(next: CodeEntry) {
    setEntry(next);
    if (next.focus === NO_BOX) Keyboard.dismiss();
    else inputs.current[next.focus]?.focus();
  }
  return (
    <WizardPage
      titleTl="gifting.enterGiftCode"
      descriptionTl="gifting.enterGiftCodeBody"
      descriptionStyle="subhead"
      button={{
        disabled: giftCode.length < CODE_LENGTH,
        onPressDisabled: sayIncomplete,
        onPress: () => frameId && navigation.push('GiftRedeemEmail', { giftCode, frameId }),
      }}
    >
      <View style={styles.row}>
        {boxes.map(box => (
          <TFCode
            key={box}
            ref={input => {
              inputs.current[box] = input;
            }}
            index={box}
            character={entry.characters[box] ?? ''}
            isFocused={box === entry.focus}
            onFocus={() => setEntry(current => ({ ...current, focus: box }))}
            onType={text => change(typeInto(entry, box, text))}
            onErase={() => change(eraseIn(entry, box))}
          />
        ))}
      </View>
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4, marginTop: 12 },
});
