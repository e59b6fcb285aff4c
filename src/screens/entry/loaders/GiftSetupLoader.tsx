import { LinkLoader, openDestination } from './LinkLoader';

/** Leads to the first screen of preparing a gift. */
export const GiftSetupLoader = () => (
  <LinkLoader
    fetch={resolve => resolve(undefined)}
    onResponse={() => openDestination({ name: 'GiftSetupReceiver', params: {} })}
  />
);
