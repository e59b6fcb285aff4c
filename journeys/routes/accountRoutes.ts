/*
 * Gives the sign-up screen a first form that is already filled in.
 */
import type { RouteSamples } from './seeded';

export const accountRoutes: RouteSamples = {
  SignUpUserAccount: () => ({
    firstForm: { firstName: 'Nora', lastName: 'Quist', email: 'nora@mail.example' },
  }),
};
