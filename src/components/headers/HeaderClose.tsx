import { CloseButton } from '@/components/buttons/CloseButton';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';

interface HeaderCloseProps {
  /** Of the screen that it closes. */
  params?: { onPressBack?: () => void; disableBackButton?: boolean };
}

/** A cross in place of the arrow, for a screen that is no step on a way. */
export function HeaderClose({ params: { onPressBack, disableBackButton = false } = {} }: HeaderCloseProps) {
  const { goBack } = useAppNavigation();
  if (disableBackButton) return <CloseButton color={color.grey02} />;
  return <CloseButton color={color.mistBlue04} onPress={() => (onPressBack ?? goBack)()} />;
}
