import { useLargeText } from '@/components/shownState';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { KitText, type KitTextProps } from '@/kit/text/KitText';

export function FieldLabel({ tl, ...rest }: KitTextProps & { tl: TextKey }) {
  const t = useTranslate();
  return (
    <KitText
      {...rest}
      textStyle={useLargeText() ? 'headline' : 'body'}
      color="black"
      style={{ marginTop: 8 }}
    >
      {t(tl)}
    </KitText>
  );
}

export const useFieldStyle = () => ({ minHeight: 48, fontSize: useLargeText() ? 20 : 18 });
