import { readFile } from '../mediaPicker/heldFiles';
import { sendForm } from './sendForm';
import type { FormPost } from './types';

export const formPost: FormPost = {
  async send(post) {
    const { path, name, type } = post.file;
    const content = await readFile(path);
    if (!content) throw new Error('The file is no longer there');
    return sendForm(post, form => form.append('file', new Blob([content], { type }), name));
  },
};
