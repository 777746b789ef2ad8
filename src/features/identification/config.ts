/*
 * Gathers in one table what sets the kinds of identification apart, so that other code looks a
 * kind up instead of branching on it. The table is a record over the kinds, and a new kind without
 * an entry fails to compile. detailRoute reads it to build the target for a result. The two lists
 * at the end feed the camera's choice of kinds, whose order comes from the constants, and the
 * feedback sheet. The ids of the feedback reasons count from 0 while their translation keys count
 * from 1, so the id "2" belongs to options.3.
 */
import { Credit } from '@/core/identity/credit';
import type { TranslationKey } from '@/core/translations';
import { IdentificationType } from './constants';
import {
  PostDiseaseIdentificationResponseScheme,
  PostMushroomIdentificationResponseScheme,
  PostPlantIdentificationResponseScheme,
} from './schemas';

/** How analytics names what was identified. */
export const IdentificationFeatureType = {
  PLANT_IDENTIFICATION: '0',
  DISEASE_IDENTIFICATION: '1',
  MUSHROOM_IDENTIFICATION: '2',
  WEED_IDENTIFICATION: '3',
  TOXICITY_IDENTIFICATION: '4',
  TREE_IDENTIFICATION: '5',
} as const;

/**
 * The entry of one kind; all but screenParams must be given.
 */
type IdentificationConfig = {
  /**
   * A path that starts with a slash. Plants use the bare /identify, the other kinds have a path of
   * their own.
   */
  url: string;
  /** The balance that pays for an identification. */
  creditType: Credit;
  /**
   * Works out to the union of the texts '0' to '5', so a number or any other text is refused by
   * the compiler.
   */
  featureTypeEnum: (typeof IdentificationFeatureType)[keyof typeof IdentificationFeatureType];
  /**
   * Checks the shape of the answer. Weeds, toxicity and trees share the schema of plants; diseases
   * and mushrooms have their own.
   */
  responseScheme:
    | typeof PostPlantIdentificationResponseScheme
    | typeof PostDiseaseIdentificationResponseScheme
    | typeof PostMushroomIdentificationResponseScheme;
  /**
   * A plain string here, so the compiler does not check it against the known translation keys as
   * it does in the lists below.
   */
  i18nKey: string;
  /**
   * Several kinds may share a page: weeds and trees open the page of plants.
   */
  detailPageRouteName: '/plant-detail' | '/disease-detail' | '/mushroom-detail' | '/toxicity-detail';
  /**
   * Further parameters for the detail page, as texts because they travel in a route. Just diseases
   * set one.
   */
  screenParams?: Record<string, string>;
};

/** All that differs between the kinds of identification. */
export const identificationConfigs: Record<IdentificationType, IdentificationConfig> = {
  plant: {
    url: '/identify',
    creditType: Credit.IDENTIFY,
    featureTypeEnum: IdentificationFeatureType.PLANT_IDENTIFICATION,
    responseScheme: PostPlantIdentificationResponseScheme,
    i18nKey: 'plant',
    detailPageRouteName: '/plant-detail',
  },
  weed: {
    url: '/weed/identify',
    creditType: Credit.WEED_IDENTIFY,
    featureTypeEnum: IdentificationFeatureType.WEED_IDENTIFICATION,
    responseScheme: PostPlantIdentificationResponseScheme,
    i18nKey: 'weed',
    detailPageRouteName: '/plant-detail',
  },
  disease: {
    url: '/disease-identify',
    creditType: Credit.DISEASE_IDENTIFY,
    featureTypeEnum: IdentificationFeatureType.DISEASE_IDENTIFICATION,
    responseScheme: PostDiseaseIdentificationResponseScheme,
    i18nKey: 'disease',
    detailPageRouteName: '/disease-detail',
    screenParams: { showWarningCard: 'true' },
  },
  mushroom: {
    url: '/mushroom/identify',
    creditType: Credit.MUSHROOM_IDENTIFY,
    featureTypeEnum: IdentificationFeatureType.MUSHROOM_IDENTIFICATION,
    responseScheme: PostMushroomIdentificationResponseScheme,
    i18nKey: 'mushroom',
    detailPageRouteName: '/mushroom-detail',
  },
  toxicity: {
    url: '/toxicity/identify',
    creditType: Credit.TOXICITY_IDENTIFY,
    featureTypeEnum: IdentificationFeatureType.TOXICITY_IDENTIFICATION,
    responseScheme: PostPlantIdentificationResponseScheme,
    i18nKey: 'toxicity',
    detailPageRouteName: '/toxicity-detail',
  },
  tree: {
    url: '/tree/identify',
    creditType: Credit.TREE_IDENTIFY,
    featureTypeEnum: IdentificationFeatureType.TREE_IDENTIFICATION,
    responseScheme: PostPlantIdentificationResponseScheme,
    i18nKey: 'tree',
    detailPageRouteName: '/plant-detail',
  },
};

/** The screen that shows one result. */
export function detailRoute(
  type: IdentificationType,
  id: number,
  referrer: 'identification' | 'tutorial' = 'identification',
) {
  // screenParams is undefined for most kinds, and spreading undefined adds nothing.
  const { detailPageRouteName, screenParams } = identificationConfigs[type];
  // For a disease with the id 2 this gives /disease-detail with id "2", referrer "identification"
  // and showWarningCard "true". The kind's own parameters are spread last, so one named id or
  // referrer would replace the value before it.
  return { pathname: detailPageRouteName, params: { id: String(id), referrer, ...screenParams } };
}

/** The kinds as the camera offers them. */
export const identificationTypes: { type: IdentificationType; i18nKey: TranslationKey }[] = Object.values(
  IdentificationType,
).map((type) => ({ type, i18nKey: `identification:scanTypes.${type}` }));

/** What may have displeased somebody about the candidates. */
export const feedbackReasonContent: { id: string; i18nKey: TranslationKey }[] = [
  { id: '0', i18nKey: 'potentialResults:questionnaire.options.1' },
  { id: '1', i18nKey: 'potentialResults:questionnaire.options.2' },
  { id: '2', i18nKey: 'potentialResults:questionnaire.options.3' },
  { id: '3', i18nKey: 'potentialResults:questionnaire.options.4' },
  { id: '4', i18nKey: 'potentialResults:questionnaire.options.5' },
];
