import { readFileSync } from 'node:fs';
import { pathOf } from './device';
import { send } from './network';

const BOUNDARY = 'form-request-boundary';

/** A form as React Native hands it to native code. */
interface NativeForm {
  getParts(): { string?: string; uri?: string; headers: Record<string, string> }[];
}

function encode(form: NativeForm) {
  const parts = form.getParts().flatMap(({ string = '', uri, headers }) => {
    if (uri !== undefined && !(uri.startsWith('file://') && headers['content-type'])) {
      throw new Error('A file part needs a file URL and a type');
    }
    const lines = Object.entries(headers).map(([name, value]) => `${name}: ${value}\r\n`);
    return [`--${BOUNDARY}\r\n${lines.join('')}\r\n`, uri ? readFileSync(pathOf(uri)) : string, '\r\n'];
  });
  return Buffer.concat([...parts, `--${BOUNDARY}--\r\n`].map(part => Buffer.from(part)));
}

/** XMLHttpRequest, as far as it posts forms with local files. */
export class FormRequest {
  status = 0;
  onload?: () => void;
  onerror?: () => void;
  private target = { method: '', url: '' };

  open(method: string, url: string) {
    this.target = { method, url };
  }

  async send(form: NativeForm) {
    const { method, url } = this.target;
    const headers = { 'content-type': `multipart/form-data; boundary=${BOUNDARY}` };
    try {
      this.status = (await send(url, { method, headers, body: encode(form) })).status;
    } catch {
      return this.onerror?.();
    }
    this.onload?.();
  }
}
