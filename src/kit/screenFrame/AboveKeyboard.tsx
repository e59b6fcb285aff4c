// biome-ignore lint/style/noRestrictedImports: on an iPhone it does what it should
import { KeyboardAvoidingView, View, type ViewProps } from 'react-native';
import { isRealAndroid } from '@/platform/os';
import { useKeyboardHeight } from './useKeyboardHeight';

function OnAndroid({ style, ...rest }: ViewProps) {
  const paddingBottom = useKeyboardHeight();
  return <View {...rest} style={[style, paddingBottom > 0 && { paddingBottom }]} />;
}

const OnIPhone = (props: ViewProps) => <KeyboardAvoidingView behavior="padding" {...props} />;

/**
 * Keeps its content above the keyboard; it has to reach down to the edge of the screen. On an iPhone the framework's own
 * view moves together with the keyboard; Android tells of it only when it stands.
 */
export const AboveKeyboard = isRealAndroid ? OnAndroid : OnIPhone;
