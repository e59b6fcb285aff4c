import { type ReactNode, useEffect, useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { selectLanguageCode } from '@/state/selectors';
import { phoneInsets } from './browser/phoneEdges';
import { useDeskPages } from './useDeskPages';

/** In a browser the safe-area provider measures the window only once, and knows nothing of the phone that is played. */
export function WindowFrame({ children }: { children: ReactNode }) {
  useDeskPages();
  const { width, height } = useWindowDimensions();
  const frame = useMemo(() => ({ x: 0, y: 0, width, height }), [width, height]);
  const languageCode = useSelector(selectLanguageCode);
  useEffect(() => {
    // Screen readers choose their voice by it.
    document.documentElement.lang = languageCode;
  }, [languageCode]);
  return (
    <SafeAreaFrameContext value={frame}>
      <SafeAreaInsetsContext value={phoneInsets(width > height)}>{children}</SafeAreaInsetsContext>
    </SafeAreaFrameContext>
  );
}
