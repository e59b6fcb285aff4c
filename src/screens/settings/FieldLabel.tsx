import { useLargeText } from '@/components/shownState';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { KitText } from '@/kit/text/KitText';

export function FieldLabel({ tl }: { tl: TextKey }) {
  const t = useTranslate();
  return (
    <KitText textStyle={useLargeText() ? 'headline' : 'body'} color="black" style={{ marginTop: 8 }}>
      {t(tl)}
    </KitText>
  );
}

export const useFieldStyle = () => ({ minHeight: 48, fontSize: useLargeText() ? 20 : 18 });
