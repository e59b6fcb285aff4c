import type { screen } from '@testing-library/react-native';

/** A component or a native view of the rendered tree. */
export type Element = typeof screen.root;
