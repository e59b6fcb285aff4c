import type { ReactNode } from 'react';
import { useConnectClient } from '@/listeners/useConnectClient';

/** Keeps the badges up to date for as long as somebody is signed in; a renewed session connects afresh. */
export function GraphqlConnection({ children }: { token?: string; children: ReactNode }) {
  useConnectClient();
  return children;
}
