export { HeaderText } from './HeaderText';
export { LegacyTText as TText } from './LegacyTText';
export { NText } from './NText';
