import { StyleSheet, View, type ViewProps } from 'react-native';
import { StatusBar } from '@/kit/screenFrame/StatusBar';
import { isIOS } from '@/platform/os';

/** The darkened ground under a window's content, which reaches below the status bar. */
export function BlurBackground({ children, ...rest }: ViewProps) {
  return (
    <View {...rest}>
      <StatusBar
        translucent
        animated
        backgroundColor="#00000000"
        barStyle={isIOS ? 'dark-content' : 'light-content'}
      />
      <View style={styles.cover} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'black', opacity: 0.5 },
});
