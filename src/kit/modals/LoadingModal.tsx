import { useEffect, useRef } from 'react';
import i18n from '@/i18n/i18n';
import { Loading, type LoadingProps } from '@/kit/display/Loading';
import { Toast } from '@/kit/toaster/Toast';
import { KitModal, type ModalHandle } from './KitModal';

const stayOpen = () => undefined;

/** A busy card that only its owner can close; it follows changes of `visible`, not the first value. */
export function LoadingModal({
  visible = false,
  ...rest
}: Omit<LoadingProps, 'theme'> & { visible?: boolean }) {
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
      accessibilityLabel={rest.text || i18n.t('common.loading')}
      centerContent
      onRequestClose={stayOpen}
    >
      <Toast theme="light">
        <Loading withText indeterminate {...rest} />
      </Toast>
    </KitModal>
  );
}
