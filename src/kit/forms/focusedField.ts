// biome-ignore lint/style/noRestrictedImports: only the framework's knows which field has the focus
import { TextInput, type View } from 'react-native';

type Field = Pick<View, 'measureInWindow'>;

/** The text field that is being typed in. */
export const focusedField = (): Field | undefined => TextInput.State.currentlyFocusedInput() ?? undefined;
