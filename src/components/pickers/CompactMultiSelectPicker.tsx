import { useEffect, useRef } from 'react';
import { useLatest } from '@/kit/useLatest';
import { type MultiSelectHandle, MultiSelectPicker, type MultiSelectPickerProps } from './MultiSelectPicker';
import type { SelectedItems } from './selection';

interface CompactMultiSelectPickerProps
  extends Omit<MultiSelectPickerProps, 'ref' | 'placeholder' | 'selectedTextColor'> {
  /** Called at the start and whenever `data` is another value, with the operation that replaces the choice. */
  resetData?: ((reset: (selection: SelectedItems) => void) => void) | undefined;
}

/** The picker for settings whose choice the screen may set anew; its bar has the colour of its rows. */
export function CompactMultiSelectPicker({ resetData, ...rest }: CompactMultiSelectPickerProps) {
  const picker = useRef<MultiSelectHandle>(null);
  const latest = useLatest(resetData);
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked again for each new value of the data
  useEffect(() => {
    latest.current?.(selection => picker.current?.replace(selection));
  }, [rest.data]);
  return <MultiSelectPicker {...rest} ref={picker} selectedTextColor={rest.textColor} />;
}
