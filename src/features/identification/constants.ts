/** What the camera is asked to recognise, in the order in which it offers them. */
export const IdentificationType = {
  PLANT: 'plant',
  MUSHROOM: 'mushroom',
  WEED: 'weed',
  DISEASE: 'disease',
  TOXICITY: 'toxicity',
  TREE: 'tree',
} as const;
export type IdentificationType = (typeof IdentificationType)[keyof typeof IdentificationType];

/** One photo, identified at once, or up to three. */
export const CameraFeatureType = { SINGLE: 'single', MULTIPLE: 'multiple' } as const;
export type CameraFeatureType = (typeof CameraFeatureType)[keyof typeof CameraFeatureType];

/** The machine codes of a failed identification. */
export const IdentificationErrorCodes = {
  IDENTIFY_ERROR: 'identify_error',
  NO_CREDIT_DATA: 'no_credit_data',
  NO_IDENTIFICATION_CREDIT_DATA: 'no_identification_credit_data',
  NO_DAILY_CREDIT_REMAINING: 'no_daily_credit_remaining',
  NO_IDENTIFICATION_DATA: 'no_identification_data',
  SDK_CLASSIFICATION_FAILED: 'sdk_classification_failed',
  PREMIUM_OFFLINE_IDENTIFICATION_LIMIT_REACHED: 'premium_offline_identification_limit_reached',
} as const;

/** Whether a text from outside, such as a route's parameter, names something that can be identified. */
export const isIdentificationType = (value: unknown): value is IdentificationType =>
  Object.values<unknown>(IdentificationType).includes(value);

/** Who opened the processing screen. It decides where several results are shown. */
export const IdentificationReferrer = {
  CAMERA: 'plant-identifier-camera',
  ADD_PLANT: 'add-plant-modal',
  TUTORIAL: 'tutorial',
} as const;
export type IdentificationReferrer = (typeof IdentificationReferrer)[keyof typeof IdentificationReferrer];
