import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { FadeIn } from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { applyMiddleware, createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';

// What every application of this kind brings along before it does anything.
const store = createStore(() => ({}), applyMiddleware(createSagaMiddleware()));
const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();

const Page = () => (
  <Animated.View entering={FadeIn}>
    <Text testID="ready">Ready</Text>
  </Animated.View>
);

const Home = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Page" component={Page} />
  </Tabs.Navigator>
);

registerRootComponent(() => (
  <SafeAreaProvider>
    <GestureHandlerRootView style={{ flex: 1 }}>
      <Provider store={store}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Home" component={Home} />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>
    </GestureHandlerRootView>
  </SafeAreaProvider>
));
