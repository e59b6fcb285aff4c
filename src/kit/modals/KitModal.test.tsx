import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ToasterService } from '@/core/toasterService';
import { KitModal, type ModalHandle } from './KitModal';

test('a modal that closes leaves the toasts to the one that opened after it', () => {
  const first = createRef<ModalHandle>();
  const second = createRef<ModalHandle>();
  render(
    <>
      <KitModal ref={first} />
      <KitModal ref={second} />
    </>,
  );
  act(() => first.current?.open());
  act(() => second.current?.open());
  act(() => first.current?.close());
  act(() => ToasterService.toast({ text: 'Still here' }));
  expect(screen.getByText('Still here')).toBeTruthy();
});
