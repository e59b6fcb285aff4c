import type { ToastOptions } from './records/toastRecords';

export interface ToasterHandle {
  toasterId: string;
  toast: (options: ToastOptions, style?: object) => void;
}

let globalToaster: ToasterHandle | null = null;
let modalToaster: ToasterHandle | null = null;

/** Hands every toast to the toaster of the main screen and, while a modal covers that, to the modal's own. */
export const ToasterService = {
  setGlobalToaster(toaster: ToasterHandle | null) {
    globalToaster = toaster;
  },
  setModalToaster(toaster: ToasterHandle | null) {
    modalToaster = toaster;
  },
  unsetToaster(toasterId: string) {
    if (modalToaster?.toasterId === toasterId) modalToaster = null;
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

/**
 * A plain notice; screens bind their navigation in as the first argument, which it does not need.
 * @public
 */
export const showInAppNotification = (_navigation: unknown, text: string) => ToasterService.toast({ text });
