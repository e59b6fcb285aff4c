import { signedAddress } from '../../service/media/mediaAddresses';
import type { RouteSamples } from './seeded';

export const settingsRoutes: RouteSamples = {
  AddBeneficiary: () => ({
    isEdit: true,
    title: 'digitalSuccession.beneficiary',
    beneficiaries: [{ id: 1, firstName: 'Ada', lastName: 'Lee', email: 'ada@mail.example' }],
  }),
  AvatarPreview: ({ origin, person }) => ({
    cloudAvatar: signedAddress(origin, person('hannah').avatarKey ?? ''),
  }),
  Tips: () => ({ section: 'albums', action: 'open' }),
};
