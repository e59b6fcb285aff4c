import { connectionLost } from '@/core/failure';
import type { FilePost } from './types';

/** On a phone only this kind of request streams a part from a file; it also writes the type and its boundary. */
export function sendForm(
  { url, fields, fieldsAfterFile = {} }: FilePost,
  appendFile: (form: FormData) => void,
) {
  return new Promise<number>((resolve, reject) => {
    if (!url) throw new Error('The upload policy names no address');
    const form = new FormData();
    for (const [name, value] of Object.entries(fields)) form.append(name, value);
    appendFile(form);
    for (const [name, value] of Object.entries(fieldsAfterFile)) form.append(name, value);
    const request = new XMLHttpRequest();
    request.open('POST', url);
    request.onload = () => resolve(request.status);
    request.onerror = () => reject(connectionLost());
    request.ontimeout = request.onerror;
    request.onabort = request.onerror;
    request.send(form);
  });
}
