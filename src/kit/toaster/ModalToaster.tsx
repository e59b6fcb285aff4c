import { type ToasterHandle, ToasterService } from '@/core/toasterService';
import { Toaster } from './Toaster';

/** A toaster that goes signs itself off, and only itself: another window may have opened meanwhile. */
function register(toaster: ToasterHandle | null) {
  if (toaster) ToasterService.setModalToaster(toaster);
}

/** Shows the toasts in a window that covers those of the main screen. */
export const ModalToaster = () => <Toaster ref={register} />;
