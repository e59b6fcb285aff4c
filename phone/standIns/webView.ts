import { createElement, type Ref, useImperativeHandle } from 'react';
import { noted } from './device';

const orders = ['goBack', 'reload', 'stopLoading', 'injectJavaScript', 'requestFocus'];

/** Loads nothing; a test fires the page's events on it. */
export function WebView({ ref, ...props }: { ref?: Ref<object> }) {
  useImperativeHandle(ref, () => Object.fromEntries(orders.map(name => [name, noted(`webView.${name}`)])));
  return createElement('RNCWebView', props);
}
