/*
 * Opens the browser's own share sheet where there is one; elsewhere it copies the text to the
 * clipboard and says so in a toast.
 */
import { ToasterService } from '@/core/toasterService';
import { desk } from '@/platform/desk';
import type { ShareSheet } from './types';

/**
 * Browsers reject with this error when the user closes the sheet.
 */
const isDismissal = (error: unknown) => error instanceof DOMException && error.name === 'AbortError';

export const shareSheet: ShareSheet = {
  async share({ message }) {
    // Without the text, which may hold a gift code or a password.
    void desk.log('device', 'share', { length: message.length });
    if (navigator.share) {
      return navigator.share({ text: message }).catch(error => {
        if (!isDismissal(error)) throw error;
      });
    }
    await navigator.clipboard.writeText(message);
    // Comes only after the copy has succeeded; a refused clipboard rejects the call instead.
    ToasterService.toast({ text: 'This browser has no share sheet, so the text was copied.' });
  },
};
