import type { StyleProp, ViewStyle } from 'react-native';
import type { ToastOptions } from '@/core/records/toastRecords';

export interface ToasterHandle {
  toasterId: string;
  toast: (options: ToastOptions, style?: StyleProp<ViewStyle>) => void;
}

/** Hands every toast to the main screen and, since a modal covers that, to the open modal as well. */
class ToasterServiceClass {
  globalToaster: ToasterHandle | null = null;
  modalToaster: ToasterHandle | null = null;

  setGlobalToaster(toaster: ToasterHandle | null) {
    this.globalToaster = toaster;
  }

  setModalToaster(toaster: ToasterHandle | null) {
    this.modalToaster = toaster;
  }

  unsetToaster(toasterId: string) {
    if (this.modalToaster?.toasterId === toasterId) this.modalToaster = null;
  }

  toast(options: ToastOptions, style: StyleProp<ViewStyle> = {}) {
    this.globalToaster?.toast(options, style);
    try {
      this.modalToaster?.toast(options, style);
    } catch {
      // The main screen's toast stands, whatever the modal does.
    }
  }
}

export const ToasterService = new ToasterServiceClass();
