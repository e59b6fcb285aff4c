import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { appManifest } from '@/platform/appConfig';
import { reportScriptErrors } from '@/services/reportScriptErrors';
import { App } from './App';
import { prepareStart } from './prepareStart';
import { store } from './store';

export function startApplication() {
  reportScriptErrors(() => store.getState().user.userProfileId);
  void prepareStart();
  registerRootComponent(App);
  AppRegistry.registerComponent(appManifest.name, () => App);
}
