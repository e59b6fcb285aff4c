import { StyleSheet, type TextStyle } from 'react-native';

// Browsers paint fields that they filled in yellow or blue and allow no other colour: the paint never arrives.
const rules = `
  input:autofill, textarea:autofill { transition: background-color 0s 1000000s, color 0s 1000000s; }
  input::-ms-reveal { display: none; }`;

if (typeof document !== 'undefined') {
  const style = document.createElement('style');
  style.textContent = rules;
  document.head.append(style);
}

// React Native's type lacks the one value that switches the browser's focus ring off.
const withoutRing = { outlineStyle: 'none' } as object as TextStyle;

export const { fieldSurface } = StyleSheet.create({
  fieldSurface: { borderWidth: 0, backgroundColor: 'transparent', padding: 0, ...withoutRing },
});
