export const lottie = jest.requireActual<typeof import('lottie-react-native')>('lottie-react-native');

// On a phone the progress goes straight to the native view. Under Jest it is handed to this method, or else to the DOM.
Object.assign(lottie.default.prototype, { setNativeProps() {} });
