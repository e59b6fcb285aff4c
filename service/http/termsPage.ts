/**
 * Builds the terms of service page as one HTML string from a fixed list of headings and
 * paragraphs. It takes no input, so each call gives the same text.
 */
const SECTIONS = [
  ['Your photos stay yours', 'We store them to show them on your frames and to the people you choose.'],
  [
    'Sharing',
    'Whoever you invite to an album or a frame sees what is in it until you take them off the list.',
  ],
  [
    'Your account',
    'Keep your password to yourself. You can delete your account in its settings at any time.',
  ],
  ['Storage', 'Each account has a limit. We never delete a photo of yours to make room for another.'],
  ['Changes', 'When these terms change, the application shows them before you go on.'],
] as const;

/** The terms of service as the web site has them: links to other languages, links to other pages. */
export function termsPage(): string {
  // Headings and texts go into the markup unescaped, so an ampersand or angle bracket in SECTIONS
  // has to be written as an entity.
  const sections = SECTIONS.map(([title, text]) => `<h2>${title}</h2><p>${text}</p>`).join('');
  return `<!doctype html><html lang="en"><title>Terms of Service</title>
<style>body{font:16px/1.5 system-ui;color:#2b3a42}h2{font-size:18px}.other-lang{text-align:right}</style>
<div class="other-lang"><a href="/pages/de/terms-of-service/content.html">Deutsch</a></div>
<h1>Terms of Service</h1>${sections}
<p>How we handle your data stands in our <a href="/pages/en/privacy.html">privacy policy</a>.</p></html>`;
}
