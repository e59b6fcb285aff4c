export { InputGroup } from './InputGroup';
export { KitPicker as Picker } from './KitPicker';
export { KitSlider as Slider } from './KitSlider';
export { KitSwitch as Switch } from './KitSwitch';
export { KitTextInput as TextInput } from './KitTextInput';
export { SectionLabel } from './SectionLabel';
