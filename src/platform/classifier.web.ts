/*
 * Stands in for the native classifier in a browser, answering from the scripted phone answers
 * whatever image or plant it is asked about.
 */
import { getPhoneAnswers } from './browser/phone-answers';
import type { Classifier } from './classifier-types';

export type { Classifier, SDKClassificationResult, SDKDescription } from './classifier-types';

/** The scripted classifier, or null: a browser has none of its own. */
export function getClassifier(): Classifier | null {
  // Read once per call: a classifier already handed out keeps using this object.
  const { classifier } = getPhoneAnswers();
  return (
    (classifier && {
      isReady: async () => classifier.isReady ?? true,
      classifyImage: async () => classifier.classification,
      getPlantDescription: async () => classifier.description ?? null,
      // Gives fewer than `count` when the script lists fewer.
      getReferenceImages: async (_id, count) => (classifier.referenceImages ?? []).slice(0, count),
    }) ??
    null
  );
}
