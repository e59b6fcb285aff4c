import { useEffect, useRef } from 'react';
import { useTranslate } from '@/i18n/useTranslate';
import { Loading, type LoadingProps } from '@/kit/display/Loading';
import { Toast } from '@/kit/toaster/Toast';
import { isRealIPhone } from '@/platform/os';
import { KitModal, type ModalHandle } from './KitModal';

const stayOpen = () => undefined;

/** A busy card that only its owner can close; it follows changes of `visible`, not the first value. */
export function LoadingModal({
  visible = false,
  ...rest
}: Omit<LoadingProps, 'theme'> & { visible?: boolean }) {
  const t = useTranslate();
  const modal = useRef<ModalHandle>(null);
  const followed = useRef(visible);
  useEffect(() => {
    if (followed.current === visible) return;
    followed.current = visible;
    if (visible) modal.current?.open();
    else modal.current?.close();
  }, [visible]);
  return (
    <KitModal
      ref={modal}
      accessibilityLabel={rest.text || t('common.loading')}
      centerContent
      isBusy
      // An iPhone does not close a window that is still fading in, and its page may leave with the response.
      animationType={isRealIPhone ? 'none' : 'fade'}
      onRequestClose={stayOpen}
    >
      <Toast theme="light">
        <Loading withText indeterminate {...rest} />
      </Toast>
    </KitModal>
  );
}
