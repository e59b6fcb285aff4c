import type { View } from 'react-native';

type Field = Pick<View, 'measureInWindow'>;

export function focusedField(): Field | undefined {
  const element = document.activeElement;
  if (!element?.matches('input, textarea')) return undefined;
  return {
    measureInWindow(report) {
      const { x, y, width, height } = element.getBoundingClientRect();
      report(x, y, width, height);
    },
  };
}
