import { useEffect, useRef } from 'react';
import {
  type MultiSelectHandle,
  MultiSelectPicker,
  type MultiSelectPickerProps,
} from '@/components/pickers/MultiSelectPicker';
import { useTranslate } from '@/i18n/useTranslate';
import { useSettledChoice } from './useSettledChoice';

export interface SettingPickerProps extends Omit<MultiSelectPickerProps, 'ref' | 'data' | 'onChange'> {
  value: string | number | undefined;
  /** Hears of the last of a quick run of choices, as text. */
  onChange: (value: string) => void;
  /** The bar's text for a value that the list does not offer; such a bar is empty without it. */
  unlistedLabel?: string | undefined;
  waitMs?: number;
}

const labelOf = (options: MultiSelectPickerProps['options'], value: string) =>
  options
    .flatMap(entry => ('data' in entry ? entry.data : [entry]))
    .find(option => String(option.value) === value)?.label;

/** A picker of exactly one option that always shows `value`, also after a refused change. */
export function SettingPicker({ value, onChange, unlistedLabel, waitMs, ...rest }: SettingPickerProps) {
  const t = useTranslate();
  const [shown, choose] = useSettledChoice(String(value ?? ''), onChange, waitMs);
  const label = labelOf(rest.options, shown) ?? unlistedLabel;
  const picker = useRef<MultiSelectHandle>(null);
  useEffect(() => picker.current?.replace(label ? { [shown]: label } : {}), [shown, label]);
  return (
    <MultiSelectPicker
      maxNumberSelected={1}
      canUnselect={false}
      closeOnSelect
      itemNumberOfLines={1}
      closeText={t('common.close')}
      {...rest}
      ref={picker}
      data={label ? { [shown]: label } : {}}
      onChange={keys => keys?.[0] !== undefined && choose(keys[0])}
    />
  );
}
