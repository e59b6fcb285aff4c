import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { covered } from '@/kit/spoken/covered';
import { contentViewerStyles, SHADE } from './contentViewerStyles';

const shade = ['transparent', SHADE] as const;

interface ViewerFooterProps {
  isCovered?: boolean;
  children: ReactNode;
}

export function ViewerFooter({ isCovered, children }: ViewerFooterProps) {
  const { bottom, left, right } = useSafeAreaInsets();
  return (
    <View
      {...covered(isCovered)}
      style={[contentViewerStyles.footer, { paddingBottom: bottom, paddingLeft: left, paddingRight: right }]}
    >
      <LinearGradient colors={shade} style={contentViewerStyles.captionBg} />
      {children}
    </View>
  );
}
