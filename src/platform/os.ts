import { Platform } from 'react-native';

// The browser build stands for the Android application, so it takes every Android branch.
export const isiOS = Platform.OS === 'ios';
export const isAndroid = !isiOS;
