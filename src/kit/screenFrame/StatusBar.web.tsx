import { useEffect } from 'react';
import type { StatusBarProps } from 'react-native';
import { systemBars } from '@/platform/systemBars';

const mounted: Pick<StatusBarProps, 'barStyle'>[] = [];

const showLatest = () => systemBars.changeBarColors(mounted.at(-1)?.barStyle === 'light-content');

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
