import { kindOf } from '@/core/failure';
import type { Beneficiary, SuccessionAlbum, SuccessionTransfer } from '@/core/records/settingsRecords';
import { BeneficiariesRefused } from '@/core/settings/beneficiariesRefused';
import type { ServiceAlbum } from './albumsApi';
import type { CallApi } from './callApi';
import { messageOf, requireRecord, wrapped } from './failures';
import { path } from './path';
import { records, requireRecords } from './recordLists';

const CONTACT = path`/v3/digitalsuccession/contact`;

const readContacts = ({ contacts }: { contacts?: Beneficiary[] }) => ({
  contacts: records(contacts, undefined, { firstName: '', lastName: '', email: '' }),
});

export const createDigitalSuccessionMember = (callApi: CallApi) => ({
  getBeneficiaries: (token: string) =>
    callApi<{ contacts?: Beneficiary[] }>('GET', CONTACT, { token }).then(readContacts).catch(wrapped),
  /** Sends every record, also after a refusal, and then fails with those that were refused. */
  addBeneficiary: async (token: string, beneficiaries: Beneficiary[]) => {
    const refusals = new Map<Beneficiary, unknown>();
    let response: unknown;
    for (const data of beneficiaries) {
      response = await callApi('POST', CONTACT, { token, data }).catch(refusal =>
        refusals.set(data, refusal),
      );
    }
    const [first] = refusals.values();
    if (refusals.size > 0)
      throw new BeneficiariesRefused(kindOf(first), messageOf(first) ?? '', [...refusals.keys()]);
    return response;
  },
  updateBeneficiary: (token: string, beneficiaries: Beneficiary[]) =>
    Promise.all(beneficiaries.map(data => callApi('PUT', CONTACT, { token, data }))).catch(wrapped),
  removeBeneficiary: (token: string, beneficiaries: Beneficiary[]) =>
    Promise.all(
      beneficiaries.map(({ id }) => callApi('DELETE', path`${CONTACT}/${id ?? ''}`, { token })),
    ).catch(wrapped),
  getBenefactors: (token: string) =>
    callApi<{ contacts?: Beneficiary[] }>('GET', path`/v3/digitalsuccession/me`, { token })
      .then(readContacts)
      .catch(wrapped),
  transferDetails: (token: string) =>
    callApi<{ details?: SuccessionTransfer }>('GET', path`/v3/digitalsuccession/transfer`, { token })
      .then(requireRecord)
      .catch(wrapped),
  cancelTransfer: (token: string, { cancelToken }: { cancelToken: string }) =>
    callApi('DELETE', path`/v3/digitalsuccession/transfer/cancel/${cancelToken}`, { token }).catch(wrapped),
  albumDetails: (token: string) =>
    callApi<{ albums?: SuccessionAlbum[] }>('GET', path`/v3/digitalsuccession/albums`, { token })
      .then(({ albums }) => ({ albums: records(albums, 'id', { name: '' }) }))
      .catch(wrapped),
  /** The older list of the user's own albums, as the service writes them. */
  availableAlbums: (token: string) =>
    callApi<ServiceAlbum[]>('GET', path`/d/albums/web/json/`, { token })
      .then(list => requireRecords(list, 'id'))
      .catch(wrapped),
  /** The service sends the user an e-mail. */
  downloadAlbum: (token: string, { albumId }: { albumId: number }) =>
    callApi('GET', path`/v1/albums/${albumId}/download`, { token, isOnce: true }).catch(wrapped),
});
