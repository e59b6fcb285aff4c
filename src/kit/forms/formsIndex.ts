export { KitTextInput as TextInput } from './KitTextInput';
