/** A browser makes room for the keyboard by itself. */
export { TextInput as SheetTextInput } from 'react-native';
