import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { contentViewerStyles, SHADE } from '../contentViewerStyles';

const shade = ['transparent', SHADE] as const;

export function ViewerFooter({ children }: { children: ReactNode }) {
  const { bottom, left, right } = useSafeAreaInsets();
  return (
    <View
      style={[contentViewerStyles.footer, { paddingBottom: bottom, paddingLeft: left, paddingRight: right }]}
    >
      <LinearGradient colors={shade} style={contentViewerStyles.captionBg} />
      {children}
    </View>
  );
}
