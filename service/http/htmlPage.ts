import { Reply } from './routes';

export const escapeHtml = (text: string) =>
  text.replace(/[&<>"']/g, character => `&#${character.charCodeAt(0)};`);

// A computer without a Japanese font would show boxes. The application sets its terms in Arial.
const STYLE = `@font-face{font-family:Arial;src:url(/pages/fonts/japanese.ttf);unicode-range:U+2E80-9FFF,U+F900-FAFF,U+FF00-FFEF}
body{font:17px/1.5 system-ui,Arial,sans-serif;margin:0 auto;max-width:640px;padding:24px;color:#2b3a42;background:#fff}
h1{font-size:26px;line-height:1.25}h2{font-size:19px;margin-top:1.8em}a{color:#2f6d88}
label{display:block;margin:14px 0}input{display:block;width:100%;box-sizing:border-box;font:inherit;padding:10px;border:1px solid #b9c6cc;border-radius:8px}
button,.button{font:inherit;padding:11px 22px;border:0;border-radius:22px;background:#2f6d88;color:#fff;text-decoration:none;cursor:pointer;margin:6px 6px 6px 0;display:inline-block}
.plain{background:#e6edf0;color:#2b3a42}`;

/** A small page of the service; the body is HTML, the title is text. */
export const htmlPage = (title: string, body: string, { language = 'en', status = 200, head = '' } = {}) =>
  new Reply(
    status,
    `<!doctype html><html lang="${language}"><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1"><title>${escapeHtml(title)}</title>
<link rel="icon" href="data:,"><style>${STYLE}</style>${head}</head><body>${body}</body></html>`,
    { 'content-type': 'text/html; charset=utf-8' },
  );
