import { setTextService } from '@/i18n/i18n';

export interface KitTexts {
  loading?: string;
  playlistFull?: string;
}

/** The language and the few texts that the kit shows by itself; the translator keeps them up to date. */
class TextServiceClass {
  locale = 'en';
  texts: KitTexts = { loading: 'Loading...', playlistFull: 'Playlist Full' };

  setLocale(tag: string) {
    this.locale = tag.split('-', 1)[0] ?? tag;
  }

  setText(texts: KitTexts) {
    this.texts = texts;
  }
}

export const TextService = new TextServiceClass();

setTextService(TextService);
