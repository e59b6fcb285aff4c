export { default as SliderControl } from '@react-native-community/slider';
