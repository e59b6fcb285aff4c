// biome-ignore lint/style/noRestrictedImports: phones have it
export { RefreshControl } from 'react-native';
