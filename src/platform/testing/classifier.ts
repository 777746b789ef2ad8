import type { Classifier, SDKClassificationResult, SDKDescription } from '../classifier-types';
import { phone } from './phone';

export type { Classifier, SDKClassificationResult, SDKDescription };

export const getClassifier = (): Classifier | null => phone.classifier;
