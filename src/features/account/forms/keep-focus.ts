import type { ViewProps } from 'react-native';

/** For what belongs to a text field: a press on it leaves the focus in the field. A phone does so by itself. */
export const keepFocus: ViewProps = {};
