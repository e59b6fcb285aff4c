import { useEffect } from 'react';
import type { StatusBarProps } from 'react-native';
import { systemBars } from '@/platform/systemBars';

const mounted: Pick<StatusBarProps, 'barStyle'>[] = [];

let shown: StatusBarProps['barStyle'];

/** Only a change takes the place of what was set directly in between. */
function showLatest() {
  const { barStyle } = mounted.at(-1) ?? {};
  if (barStyle !== shown) systemBars.changeBarColors(barStyle === 'light-content');
  shown = barStyle;
}

/** Colours the status bar that the browser draws; as on a phone, the one that came last decides. */
export function StatusBar({ barStyle }: StatusBarProps) {
  useEffect(() => {
    const wish = { barStyle };
    mounted.push(wish);
    showLatest();
    return () => {
      mounted.splice(mounted.indexOf(wish), 1);
      showLatest();
    };
  }, [barStyle]);
  return null;
}
