import type { ToastOptions } from './records/toastRecords';

export interface ToasterHandle {
  toasterId: string;
  toast: (options: ToastOptions, style: object) => void;
}

let globalToaster: ToasterHandle | undefined;
let modalToaster: ToasterHandle | undefined;

/** Hands every toast to the toaster of the main screen and, while a modal covers that, to the modal's own. */
export const ToasterService = {
  setGlobalToaster(toaster?: ToasterHandle) {
    globalToaster = toaster;
  },
  setModalToaster(toaster?: ToasterHandle) {
    modalToaster = toaster;
  },
  unsetToaster(toasterId: string) {
    if (modalToaster?.toasterId === toasterId) modalToaster = undefined;
  },
  toast(options: ToastOptions, style: object = {}) {
    globalToaster?.toast(options, style);
    try {
      modalToaster?.toast(options, style);
    } catch {
      // The modal may be closing; the main toaster shows the message.
    }
  },
};
