import { type ReactNode, useEffect, useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { selectLanguageCode } from '@/state/selectors';
import { useDeskPages } from './useDeskPages';

/** In a browser the safe-area provider measures the window only once; a turned phone needs more. */
export function WindowFrame({ children }: { children: ReactNode }) {
  useDeskPages();
  const { width, height } = useWindowDimensions();
  const frame = useMemo(() => ({ x: 0, y: 0, width, height }), [width, height]);
  const languageCode = useSelector(selectLanguageCode);
  useEffect(() => {
    // Screen readers choose their voice by it.
    document.documentElement.lang = languageCode;
  }, [languageCode]);
  return <SafeAreaFrameContext.Provider value={frame}>{children}</SafeAreaFrameContext.Provider>;
}
