import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ToasterService } from '@/core/toasterService';
import { KitPicker, type KitPickerHandle } from '@/kit/forms/KitPicker';
import { KitModal, type ModalHandle } from './KitModal';

test('a modal that closes leaves the toasts to the one that opened after it', () => {
  const first = createRef<ModalHandle>();
  const second = createRef<ModalHandle>();
  render(
    <>
      <KitModal ref={first} accessibilityLabel="First" />
      <KitModal ref={second} accessibilityLabel="Second" />
    </>,
  );
  act(() => first.current?.open());
  act(() => second.current?.open());
  act(() => first.current?.close());
  act(() => ToasterService.toast({ text: 'Still here' }));
  expect(screen.getByText('Still here')).toBeTruthy();
});

test('a toast shows over an open list of options', () => {
  const picker = createRef<KitPickerHandle>();
  render(<KitPicker ref={picker} value="a" options={[{ value: 'a', label: 'A' }]} />);
  act(() => picker.current?.open());
  act(() => ToasterService.toast({ text: 'No internet' }));
  expect(screen.getByText('No internet')).toBeTruthy();
});
