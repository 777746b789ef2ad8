/**
 * The contract of the plant classifier, met by a native module on phones and by scripted answers
 * in a browser. A classification carries two ids: `cmsId` leads to the plant's description,
 * `modelClassId` to its reference images.
 */
export interface SDKClassificationResult {
  success: boolean;
  plant?: { confidence: number; cmsId: number; modelClassId: number } | null;
  isLowConfidence?: boolean;
  metadata?: { processingTime: number };
  error?: string;
}

export interface SDKDescription {
  id: number;
  name: string;
  botanicalName: string;
  poisonousToHumans: boolean;
  poisonousToAnimals: boolean;
  data: { id: number; title: string; description: string }[];
  faq: { id: number; question: string; description: string }[];
}

/** The on-device plant classifier. Every call may fail. */
export interface Classifier {
  isReady(): Promise<boolean>;
  classifyImage(uri: string): Promise<SDKClassificationResult>;
  getPlantDescription(cmsId: number): Promise<SDKDescription | null>;
  getReferenceImages(modelClassId: number, count: number): Promise<string[]>;
}
