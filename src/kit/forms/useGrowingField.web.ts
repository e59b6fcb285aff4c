import { useLayoutEffect, useRef } from 'react';
import type { TextInput } from 'react-native';

/** A browser's text area keeps its height whatever it holds, be it a text or a long placeholder. */
export function useGrowingField(text: string) {
  const ref = useRef<TextInput>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the height follows the text
  useLayoutEffect(() => {
    const area = ref.current;
    if (!(area instanceof HTMLElement)) return;
    area.style.height = '';
    area.style.height = `${area.scrollHeight}px`;
  }, [text]);
  return { ref, numberOfLines: 1 };
}
