import { NativeModules } from 'react-native';
import type { Classifier } from './classifier-types';

export type { Classifier, SDKClassificationResult, SDKDescription } from './classifier-types';

/** The application's own native module, or null in a build or on a device without it. */
export function getClassifier(): Classifier | null {
  return NativeModules.VerdletSDKBridge ?? null;
}
