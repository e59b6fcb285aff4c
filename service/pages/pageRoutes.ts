/*
 * Serves the small web pages that the application opens, along with their font and video clip. A
 * page in a known language is built from that language's sections: they are escaped, turned into
 * headings and paragraphs, and wrapped by htmlPage. An unknown language or page name does not fail
 * but gives a plain page whose title is made from the name.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { escapeHtml, htmlPage } from '../http/htmlPage';
import { type Call, open, Reply, type Route } from '../http/routes';
import { notFound } from '../http/serviceError';
import { pageTexts, type Section } from './pageTexts';

const CLIP = join(__dirname, '../fixtures/clip-10s.mp4');
const JAPANESE_FONT = join(__dirname, '../../src/assets/fonts/NotoSansJP-Regular.ttf');

const sectionHtml = ([heading, ...paragraphs]: Section, level: 1 | 2) =>
  `<h${level}>${escapeHtml(heading)}</h${level}>${paragraphs.map(text => `<p>${escapeHtml(text)}</p>`).join('')}`;

/**
 * The first section gets the h1 and the later ones an h2, so their order shapes the page.
 */
const article = (sections: Section[]) =>
  sections.map((section, index) => sectionHtml(section, index === 0 ? 1 : 2)).join('');

/** The same page in the other languages. */
function otherLanguages(current: string, page: string) {
  const others = Object.entries(pageTexts).filter(([code]) => code !== current);
  const links = others.map(
    ([code, { language }]) =>
      `<a href="/pages/${code}/${page}.html" style="white-space:nowrap">${language}</a>`,
  );
  return `<p class="other-lang" style="margin-top:2em">${links.join(' · ')}</p>`;
}

/** Links of the application lead to one section and may start its video. */
const TIP_IDS = ['', 'photos', 'albums', 'frames'];
/**
 * TIP_IDS runs parallel to the tips: index 1 gets the id photos, 2 albums, 3 frames. The
 * introduction at index 0 shows its text without its heading, which still becomes the page title.
 */
const tip = (section: Section, index: number) =>
  index === 0
    ? `<p>${escapeHtml(section.slice(1).join(' '))}</p>`
    : `<section id="${TIP_IDS[index]}">${sectionHtml(section, 2)}
<iframe class="section_video" title="${escapeHtml(section[0])}" src="/pages/tips/video" style="width:100%;aspect-ratio:16/9;border:0"></iframe></section>`;

function languagePage({ params }: Call) {
  const code = params.language ?? '';
  const page = params.page?.replace(/\.html$/, '') ?? '';
  // Object.hasOwn keeps a name such as constructor from finding an inherited member; the page name
  // below is looked up in the same way.
  const texts = Object.hasOwn(pageTexts, code) ? pageTexts[code] : undefined;
  if (!texts) return plainPage(page);
  const { help, succession, tips } = texts;
  const bodies: Record<string, [Section[], string?]> = {
    terms: [texts.terms, otherLanguages(code, page) + article(texts.terms)],
    privacy: [texts.privacy, otherLanguages(code, page) + article(texts.privacy)],
    shop: [texts.shop],
    help: [help],
    'help-center': [
      help,
      `${article(help)}<section id="Digital_Succession">${sectionHtml(succession, 2)}</section>`,
    ],
    'tips-ios': [tips, tips.map(tip).join('')],
    'tips-android': [tips, tips.map(tip).join('')],
  };
  const found = Object.hasOwn(bodies, page) ? bodies[page] : undefined;
  if (!found) return plainPage(page);
  // A page listed without a body of its own, such as shop or help, gets the plain article of its
  // sections.
  const [sections, body = article(sections)] = found;
  return htmlPage(sections[0]?.[0] ?? '', body, { language: code });
}

/** Stands in for pages elsewhere: articles of the help centre, application stores. */
function plainPage(name: string) {
  // For example, reset-my_frame.html becomes "Reset my frame".
  const words = name.replace(/\.html$/, '').replace(/[-_]/g, ' ');
  const title = words.charAt(0).toUpperCase() + words.slice(1);
  const body = `<h1>${escapeHtml(title)}</h1><p>This page stands in for the one on the Lumora web site.</p>`;
  return htmlPage(title, body);
}

export const pageRoutes: Route[] = [
  open('GET /pages/{page}', ({ params }) => plainPage(params.page ?? '')),
  open('GET /pages/{language}/{page}', languagePage),
  open('GET /pages/fonts/japanese.ttf', async () => {
    // The application shows some pages in a frame that has no origin.
    const headers = { 'content-type': 'font/ttf', 'access-control-allow-origin': '*' };
    return new Reply(200, await readFile(JAPANESE_FONT), headers);
  }),
  open('GET /pages/tips/video', ({ query }) =>
    htmlPage(
      'Video',
      `<video src="/pages/tips/clip.mp4" controls playsinline muted style="position:fixed;inset:0;width:100%;height:100%"${query.get('autoplay') === '1' ? ' autoplay' : ''}></video>`,
    ),
  ),
  open('GET /pages/tips/clip.mp4', async () => {
    // Any failed read of the clip, not just a missing file, ends in the notFound error.
    const clip = await readFile(CLIP).catch(() => undefined);
    if (!clip) throw notFound('Clip');
    return new Reply(200, clip, { 'content-type': 'video/mp4' });
  }),
];
