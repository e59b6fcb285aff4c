import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { View, type ViewStyle } from 'react-native';
import { useIsFirstPageDrawn } from '@/app/afterFrame';

/** A browser has no launch picture to wait behind, so it shows the albums first and the bar a moment later. */
export function TabBar(props: BottomTabBarProps) {
  const isPageDrawn = useIsFirstPageDrawn();
  const { routes, index } = props.state;
  const { tabBarStyle } = props.descriptors[routes[index]?.key ?? '']?.options ?? {};
  return isPageDrawn ? <BottomTabBar {...props} /> : <View style={tabBarStyle as ViewStyle} />;
}
