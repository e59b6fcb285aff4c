import { useLargeText, useTextsVersion } from '@/components/shownState';
import i18n, { type TextKey } from '@/i18n/i18n';
import { KitText } from '@/kit/text/KitText';

export function FieldLabel({ tl }: { tl: TextKey }) {
  useTextsVersion();
  return (
    <KitText textStyle={useLargeText() ? 'headline' : 'body'} color="black" style={{ marginTop: 8 }}>
      {i18n.t(tl)}
    </KitText>
  );
}

export const useFieldStyle = () => ({ minHeight: 48, fontSize: useLargeText() ? 20 : 18 });
