import { sendForm } from './sendForm';
import type { FormPost } from './types';

declare global {
  interface FormData {
    /** React Native reads such a part from the file. */
    append(name: string, file: { uri: string; name: string; type: string }): void;
  }
}

export const formPost: FormPost = {
  send(post) {
    const { path, name, type } = post.file;
    const uri = path.startsWith('/') ? `file://${path}` : path;
    return sendForm(post, form => form.append('file', { uri, name, type }));
  },
};
