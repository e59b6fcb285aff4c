import type { WebViewHandle, WebViewProps } from './types';

export type PageFrameProps = Omit<WebViewProps, 'ref' | 'url' | 'style' | 'testID'>;

type PageWindow = Window & {
  eval(script: string): unknown;
  ReactNativeWebView?: { postMessage(text: string): void };
};

const URL_CHECK_INTERVAL = 250;

/** Pages of other origins show, but can neither be read nor given scripts: undefined. */
function readableWindow(frame: HTMLIFrameElement): PageWindow | undefined {
  try {
    const page = frame.contentWindow as PageWindow | null;
    return page?.location.href ? page : undefined;
  } catch {
    return undefined;
  }
}

/** Shows a page in a frame and plays the web view of a phone for it, as far as its origin allows. */
export class PageFrame implements WebViewHandle {
  private props: PageFrameProps = {};
  private url = '';
  private depth = 0;
  private readonly timer = setInterval(() => this.checkUrl(), URL_CHECK_INTERVAL);

  constructor(private readonly frame: HTMLIFrameElement) {
    frame.addEventListener('load', this.loaded);
  }

  update(props: PageFrameProps) {
    this.props = props;
  }

  open(url: string) {
    this.url = '';
    this.depth = 0;
    // The first page of the frame's own origin takes over the empty page's window with what is set here.
    this.prepare();
    this.props.onLoadStart?.();
    this.frame.src = url;
  }

  goBack() {
    if (this.depth === 0) return;
    // One step here for the one that the new URL will add.
    this.depth -= 2;
    readableWindow(this.frame)?.history.back();
  }

  reload() {
    readableWindow(this.frame)?.location.reload();
  }

  stopLoading() {
    readableWindow(this.frame)?.stop();
  }

  injectJavaScript(script: string) {
    readableWindow(this.frame)?.eval(script);
  }

  close() {
    clearInterval(this.timer);
    this.frame.removeEventListener('load', this.loaded);
  }

  private prepare() {
    const page = readableWindow(this.frame);
    if (!page || page.ReactNativeWebView) return;
    page.ReactNativeWebView = { postMessage: text => this.props.onMessage?.(String(text)) };
    const { injectedJavaScriptBeforeContentLoaded: script } = this.props;
    if (script) page.eval(script);
    // The next page has a window of its own, which exists as soon as this one has gone.
    page.addEventListener('pagehide', () => setTimeout(() => this.prepare()));
  }

  private readonly loaded = () => {
    const page = readableWindow(this.frame);
    if (page?.location.href === 'about:blank') return;
    this.prepare();
    this.checkUrl();
    if (page && this.props.injectedJavaScript) page.eval(this.props.injectedJavaScript);
    this.props.onLoad?.();
    this.props.onLoadEnd?.();
  };

  private checkUrl() {
    const page = readableWindow(this.frame);
    const url = page ? page.location.href : this.frame.src;
    if (url === this.url || !url || url === 'about:blank') return;
    if (this.url !== '') this.depth += 1;
    this.url = url;
    this.props.onNavigationStateChange?.({ url, canGoBack: this.depth > 0 });
  }
}
