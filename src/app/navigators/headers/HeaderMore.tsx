import { HeaderButton } from '@/components/headers/HeaderButton';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';

interface MoreParams {
  onPressMore?: () => void;
  disableMoreButton?: boolean;
  greetingId?: number;
}

/** Whether there is anything behind the button yet, by route; the other routes decide when they set it. */
const hasMore: Readonly<Record<string, (params: MoreParams) => boolean>> = {
  AddNewGreetings: ({ greetingId, onPressMore }) => !!greetingId && !!onPressMore,
  DigitalSuccession: ({ disableMoreButton }) => disableMoreButton !== true,
};

export function HeaderMore({ route }: { route: { name: string; params?: object } }) {
  const t = useTranslate();
  const params = (route.params ?? {}) as MoreParams;
  const isShown = hasMore[route.name]?.(params) ?? !!params.onPressMore;
  if (!isShown) return null;
  return (
    <HeaderButton
      icon="more-solid"
      label={t('common.more')}
      size={25}
      color={color.mistBlue04}
      onPress={() => params.onPressMore?.()}
    />
  );
}
