/*
 * Turns the params of the AlertDialog route into an ActionDialog with a single button.
 */
import { useState } from 'react';
import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { useRouteParams } from '@/navigation/navigation';
import type { DialogButton } from '@/navigation/params/dialogButton';

/** A message with one answer. */
export function AlertDialog() {
  const { titleTl, descriptionTl, description, ...params } = useRouteParams<'AlertDialog'>();
  const { confirmTl = 'common.gotIt', onConfirm, onDismiss } = params;
  // Built once on the first render, so the array stays the same object and later changes to the
  // params do not reach the button. onConfirm takes precedence; without it the button calls
  // onDismiss.
  const [buttons] = useState<DialogButton[]>(() => [
    { key: 'close', tl: confirmTl, textColor: 'blue', onPress: onConfirm ?? onDismiss },
  ]);
  return (
    <ActionDialog
      titleTl={titleTl}
      descriptionTl={descriptionTl}
      description={description}
      buttons={buttons}
      onDismiss={onDismiss}
    />
  );
}
