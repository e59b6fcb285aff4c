import { color } from '@/kit/theme/colorPalette';

/**
 * Fits the terms page into the application: room for what lies over it, and links to other sites handed over
 * as messages. The links to the terms in other languages stay what they are.
 */
export const termsPageScript = (padding: string) => `(() => {
  const viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = 'width=device-width';
  document.head.append(viewport);
  for (const link of document.links) {
    if (!link.href.includes('http') || link.href.includes('/terms-of-service/content')) continue;
    link.addEventListener('click', event => {
      event.preventDefault();
      window.ReactNativeWebView.postMessage(link.href);
    });
  }
  const font = 'Arial, Helvetica, sans-serif';
  const { body } = document;
  body.scrollTop = 0;
  Object.assign(body.style, { fontFamily: font, padding: '${padding}' });
  const heading = document.querySelector('h1');
  if (heading) Object.assign(heading.style, { fontFamily: font, color: '${color.blue}', fontWeight: 300 });
  const languages = document.querySelector('.other-lang');
  if (languages) Object.assign(languages.style, { transform: 'scale(0.7)', transformOrigin: 'bottom right' });
  body.scrollTop = 0;
})();
true;`;
