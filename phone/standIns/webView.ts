import { createElement, type Ref, useImperativeHandle } from 'react';
import { Platform } from 'react-native';
import { device, noted } from './device';

const orders = ['goBack', 'reload', 'stopLoading', 'injectJavaScript', 'requestFocus'];

interface Props {
  ref?: Ref<object>;
  geolocationEnabled?: boolean;
}

/** Loads nothing; a test fires the page's events on it. */
export function WebView({ ref, ...props }: Props) {
  // Android asks nobody once the application has the permission.
  if (Platform.OS === 'android' && props.geolocationEnabled !== false) {
    device.faults.add('Any web page is told where the phone is');
  }
  useImperativeHandle(ref, () => Object.fromEntries(orders.map(name => [name, noted(`webView.${name}`)])));
  return createElement('RNCWebView', props);
}
