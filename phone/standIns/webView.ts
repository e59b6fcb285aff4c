import { createElement, Fragment, type ReactElement, type Ref, useImperativeHandle, useState } from 'react';
import { Platform, Text } from 'react-native';
import { device, noted } from './device';

const orders = ['goBack', 'stopLoading', 'injectJavaScript', 'requestFocus'];

interface Props {
  ref?: Ref<object>;
  geolocationEnabled?: boolean;
  onError?: (event: unknown) => void;
  renderError?: () => ReactElement;
}

const renderOwnError = () => createElement(Text, null, 'Error loading page');

/** Loads nothing; a test fires the page's events on it. */
export function WebView({ ref, onError, renderError = renderOwnError, ...props }: Props) {
  const [hasFailed, setHasFailed] = useState(false);
  // Android asks nobody once the application has the permission.
  if (Platform.OS === 'android' && props.geolocationEnabled !== false) {
    device.faults.add('Any web page is told where the phone is');
  }
  useImperativeHandle(ref, () => ({
    ...Object.fromEntries(orders.map(name => [name, noted(`webView.${name}`)])),
    reload() {
      setHasFailed(false);
      noted('webView.reload')();
    },
  }));
  const fail = (event: unknown) => {
    onError?.(event);
    setHasFailed(true);
  };
  const page = createElement('RNCWebView', { ...props, onError: fail });
  return createElement(Fragment, null, page, hasFailed && renderError());
}
