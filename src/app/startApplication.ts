import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { recordLinks } from '@/listeners/incomingLinks';
import { keepUploading } from '@/listeners/keepUploading';
import { reportScriptErrors } from '@/listeners/reportScriptErrors';
import { appManifest } from '@/platform/appConfig';
import { push } from '@/platform/push';
import { App } from './App';
import { prepareStart } from './prepareStart';
import { store } from './store';

/** Calls whatever has to happen at the start: a module runs when something of it is first used, not when imported. */
export function startApplication() {
  void prepareStart();
  reportScriptErrors(() => store.getState().user.userProfileId);
  push.listenInBackground();
  recordLinks();
  keepUploading(store);
  registerRootComponent(App);
  AppRegistry.registerComponent(appManifest.name, () => App);
  // The one root finds out by itself whether something was shared.
  AppRegistry.registerComponent('ZyrShareExtension', () => App);
}
