/*
 * Reads the published ab-testing document and adds a second name for three of its fields, so
 * callers can use either name; a failed read resolves to an empty record.
 */
import type { AbTestingConfig } from '@/core/records/settingsRecords';
import type { CallApi } from './callApi';
import { readDocument } from './publishedDocuments';

export const createAbTestingMember = (callApi: CallApi) => ({
  /** Never fails: without the document every switch stays as it is. */
  getAbTestingConfig: (): Promise<AbTestingConfig> =>
    readDocument<AbTestingConfig>(callApi, 'ab-testing')
      .then(document => ({
        ...document,
        categoryOrder: document.print_categories_order,
        printsTabName: document.print_store_name,
        contentFirst: document.content_first,
      }))
      .catch(() => ({})),
});
