/*
 * Supplies the settings screens that need parameters: a beneficiary to edit, hannah's avatar as
 * the service serves it, and a section of the tips to open.
 */
import { avatarUrl } from '../../service/account/avatarRoutes';
import type { RouteSamples } from './seeded';

export const settingsRoutes: RouteSamples = {
  AddBeneficiary: () => ({
    isEdit: true,
    title: 'digitalSuccession.beneficiary',
    beneficiaries: [{ id: 1, firstName: 'Ada', lastName: 'Lee', email: 'ada@mail.example' }],
  }),
  AvatarPreview: ({ origin, person }) => ({
    cloudAvatar: avatarUrl(origin, person('hannah')),
  }),
  Tips: () => ({ section: 'albums', action: 'open' }),
};
