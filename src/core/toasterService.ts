import type { ToastOptions } from './records/toastRecords';

export interface ToasterHandle {
  toasterId: string;
  toast: (options: ToastOptions, style?: object) => void;
}

let globalToasters: readonly ToasterHandle[] = [];
let modalToaster: ToasterHandle | null = null;

/** Hands every toast to the toaster of the main screen and, while a modal covers that, to the modal's own. */
export const ToasterService = {
  /** The latest one counts, until it signs off. */
  setGlobalToaster(toaster: ToasterHandle | null) {
    if (toaster) globalToasters = [...globalToasters, toaster];
  },
  setModalToaster(toaster: ToasterHandle | null) {
    modalToaster = toaster;
  },
  unsetToaster(toasterId: string) {
    globalToasters = globalToasters.filter(other => other.toasterId !== toasterId);
    if (modalToaster?.toasterId === toasterId) modalToaster = null;
  },
  toast(options: ToastOptions, style: object = {}) {
    globalToasters.at(-1)?.toast(options, style);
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
