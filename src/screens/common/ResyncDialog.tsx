import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { useRouteParams } from '@/navigation/navigation';

/** Asks before the application starts afresh, which signs the user out. */
export function ResyncDialog() {
  const { onOK } = useRouteParams<'ResyncDialog'>();
  return (
    <ActionDialog
      titleTl="common.doYouWantToResyncApp"
      descriptionTl="common.resyncingTheAppMightLogOutOfYourCurrentSession"
      buttons={[
        { tl: 'common.cancel' },
        {
          tl: 'common.ok',
          textColor: 'blue',
          onPress(close) {
            close();
            onOK?.();
          },
        },
      ]}
    />
  );
}
