// biome-ignore lint/style/noRestrictedImports: this is what takes its place
export { StatusBar } from 'react-native';
