import { useLayoutEffect, useRef } from 'react';
import type { TextInput } from 'react-native';

/** A browser's text area keeps its height whatever it holds. */
export function useGrowingField(text: string) {
  const ref = useRef<TextInput>(null);
  useLayoutEffect(() => {
    const area = ref.current;
    if (!(area instanceof HTMLElement)) return;
    area.style.height = '';
    if (text) area.style.height = `${area.scrollHeight}px`;
  }, [text]);
  return { ref, numberOfLines: 1 };
}
