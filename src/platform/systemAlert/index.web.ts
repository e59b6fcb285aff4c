/*
 * Shows an alert as a modal `dialog` element that is built anew for each call. A button closes it
 * and then runs its own handler; closing, in whatever way, removes the element from the page.
 */
import type { SystemAlert } from './types';

const dialogStyle =
  'border:0;border-radius:14px;padding:20px 20px 8px;width:270px;box-sizing:border-box;font:16px/1.4 NotoSans-Regular,system-ui;text-align:center;color:#222';
const buttonStyle =
  'display:block;width:100%;min-height:44px;border:0;border-top:1px solid #ddd;background:none;font:inherit;cursor:pointer';

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text: string, style: string) {
  const made = document.createElement(tag);
  // Set as text, so markup in a title or message is shown and not interpreted.
  made.textContent = text;
  made.style.cssText = style;
  return made;
}

/** The browser's own `confirm` knows two fixed buttons only. */
export const systemAlert: SystemAlert = {
  alert(title, message, buttons = [{ text: 'OK' }], { cancelable = false } = {}) {
    const dialog = element('dialog', '', dialogStyle);
    dialog.setAttribute('role', 'alertdialog');
    dialog.setAttribute('aria-label', title);
    dialog.append(
      element('strong', title, 'display:block;margin-bottom:12px;font:16px/1.4 NotoSans-SemiBold,system-ui'),
    );
    if (message) dialog.append(element('p', message, 'margin:0 0 16px'));
    for (const { text, style, onPress } of buttons) {
      // Only "destructive" has a colour of its own; "cancel" looks like the default.
      const color = style === 'destructive' ? '#c62828' : '#1565c0';
      const button = element('button', text, `${buttonStyle};color:${color}`);
      button.onclick = () => {
        // Closed first, so a handler that throws does not leave the dialog standing.
        dialog.close();
        onPress?.();
      };
      dialog.append(button);
    }
    // The Escape key raises this event. Where cancelling is allowed, the dialog closes without
    // calling any button's `onPress`.
    dialog.oncancel = event => {
      if (!cancelable) event.preventDefault();
    };
    dialog.onclose = () => dialog.remove();
    document.body.append(dialog);
    dialog.showModal();
  },
};
