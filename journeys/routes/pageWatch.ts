import type { Page, Request } from '@playwright/test';
import axe from 'axe-core';
import { english } from '@/i18n/en/english';

declare global {
  interface Window {
    axe: typeof axe;
    routesSeen: Set<string | undefined>;
  }
}

const OPENING_MS = 15_000;
const QUIET_MS = 350;
/** A screen may ask again and again, or stream a video. */
const LOADING_MS = 5000;

/** Follows what a running application opens, requests and throws. */
export async function watchPage(page: Page) {
  const errors: string[] = [];
  const pending = new Set<Request>();
  let lastActivity = 0;
  const ended = (request: Request) => {
    if (pending.delete(request)) lastActivity = Date.now();
  };
  page.on('pageerror', error => errors.push(`page error: ${error.message}`));
  page.on('request', request => {
    const isReport = request.url().endsWith('/desk/log');
    if (!isReport && request.resourceType() !== 'media') pending.add(request);
    // The error boundaries report what they catch.
    const report = isReport ? request.postDataJSON() : undefined;
    if (report?.name === 'recordError')
      errors.push(`crash report ${report.data.name}: ${report.data.message}`);
  });
  page.on('requestfinished', ended);
  page.on('requestfailed', ended);

  await page.evaluate(axe.source);
  await page.evaluate(() => {
    window.routesSeen = new Set();
    // A loader may be gone again by the time that its coming is reported.
    new MutationObserver(changes => {
      for (const node of changes.flatMap(({ addedNodes }) => [...addedNodes])) {
        const marks = node instanceof Element ? node.querySelectorAll<HTMLElement>('[data-route]') : [];
        for (const mark of marks) window.routesSeen.add(mark.dataset.route);
      }
    }).observe(document.body, { childList: true, subtree: true });
  });

  return {
    sees: (name: string) =>
      page
        .waitForFunction(
          route => window.routesSeen.has(route) || document.querySelector(`[data-route="${route}"]`),
          name,
          { timeout: OPENING_MS },
        )
        .then(
          () => true,
          () => false,
        ),
    async untilQuiet() {
      const start = Date.now();
      lastActivity = start;
      while ((pending.size > 0 || Date.now() - lastActivity < QUIET_MS) && Date.now() - start < LOADING_MS) {
        await page.waitForTimeout(50);
      }
      pending.clear();
    },
    takeErrors: () => errors.splice(0),
  };
}

const rawKey = `(?<![\\w.@/-])(?:${Object.keys(english).join('|')})\\.[A-Za-z][\\w.]*`;
const leftovers = new RegExp(`${rawKey}|\\bundefined\\b|\\bNaN\\b|\\[object |\\{\\{\\w*`, 'g');

/** What is wrong with the words and the accessibility of what the page shows now. */
export async function faultsOfScreen(page: Page): Promise<string[]> {
  // A modal gets its role once it has appeared; what has none by then is reported below.
  const haveRoles = () => !document.querySelector('[aria-modal]:not([role])');
  await page.waitForFunction(haveRoles, null, { timeout: 5000 }).catch(() => undefined);
  const { words, findings } = await page.evaluate(async () => {
    const spoken = [...document.querySelectorAll('[aria-label], [placeholder]')]
      .filter(element => element.checkVisibility())
      .map(element => `${element.ariaLabel ?? ''} ${element.getAttribute('placeholder') ?? ''}`);
    // biome-ignore lint/performance/useDomNodeTextContent: only what is visible counts, block by block
    const shown = document.body.innerText;
    const { violations } = await window.axe.run(document, {
      // The palette is the brand's; web pages inside the application are not ours.
      rules: { 'color-contrast': { enabled: false } },
      iframes: false,
      resultTypes: ['violations'],
    });
    return {
      words: [shown, ...spoken].join('\n'),
      findings: violations
        .filter(({ impact }) => impact === 'serious' || impact === 'critical')
        .map(({ id, nodes }) => {
          const element = nodes[0]?.html.replaceAll(/ (class|style)="[^"]*"/g, '').slice(0, 200);
          return `${id} (${nodes.length}): ${element}`;
        }),
    };
  });
  return [...[...new Set(words.match(leftovers))].map(word => `shows "${word}"`), ...findings];
}
