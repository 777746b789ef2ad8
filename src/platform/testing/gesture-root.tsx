/** Under test, nothing has to be recognised from touches. */
export { View as GestureRoot } from 'react-native';
