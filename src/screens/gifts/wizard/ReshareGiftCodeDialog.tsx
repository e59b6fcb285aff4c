import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';

export function ReshareGiftCodeDialog() {
  const { onPressShare, onDismiss } = useRouteParams<'ReshareGiftCodeDialog'>();
  const close = useCloseScreen();
  const closeWith = (answer?: () => void) => () => {
    close();
    answer?.();
  };
  return (
    <ActionDialog
      titleTl="gifting.reshareGiftCode"
      descriptionTl="gifting.giftCodeAlreadyShared"
      isVertical
      buttons={[
        { tl: 'gifting.shareNow', textColor: 'blue', onPress: closeWith(onPressShare) },
        { tl: 'common.close', textColor: 'blue' },
      ]}
      onDismiss={closeWith(onDismiss)}
    />
  );
}
