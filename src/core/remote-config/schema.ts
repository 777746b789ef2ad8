/*
 * Describes the configuration after its texts were parsed, and decides whether a delivered set may
 * be used. The smaller schemas are the JSON objects nested in RemoteConfigSchema, and the types at
 * the end are derived from the schemas, so both change together. A new required key also needs a
 * value in firebaseDefaultConfig, because the slice parses those defaults at import.
 */
import { z } from 'zod';

/**
 * Neither id nor order has to be unique, and the items keep the order in which they came; sorting
 * and leaving out inactive ones is up to the reader.
 */
export const PlantToolItemSchema = z.object({
  id: z.number(),
  isActive: z.boolean(),
  /** Names the tool, and its title among the texts. */
  i18nTitleKey: z.string(),
  order: z.number(),
  icon: z.string(),
});

export const PlantToolsSchema = z.object({ items: z.array(PlantToolItemSchema) });

export const BugBubbleManagerSchema = z.object({
  allowedDebugUserIds: z.array(z.string()),
  isActive: z.boolean(),
});

/**
 * A default fills in for an absent key only: {} gives 1 and 2, while a null fails, and the whole
 * configuration with it.
 */
export const UserReviewConfigSchema = z.object({
  initialTriggerProcessCount: z.number().default(1),
  retryIntervalProcessCount: z.number().default(2),
});

export const HarvestSchema = z.object({ isActive: z.boolean(), visibleItemCount: z.number() });

export const UserInterviewConfigSchema = z.object({
  sessions: z.array(z.number()).default([]),
  interviewLink: z.string().default(''),
});

export const OnboardingFlowVariants = z.enum(['v1', 'v2', 'v3', 'v4', 'v5']);

/**
 * Loose, so keys of a step beyond these four are kept; z.object would strip them.
 */
export const OnboardingFlowStepSchema = z.looseObject({
  screen: z.string(),
  autoNavigate: z.boolean().optional(),
  fullScreenPress: z.boolean().optional(),
  showPagination: z.boolean().optional(),
});

export const OnboardingFlowVersionSchema = z.object({ steps: z.array(OnboardingFlowStepSchema) });

/**
 * flows may lack variants, even the active one: activeFlow 'v2' with only v1 under flows passes,
 * so a reader must expect undefined. A variant outside the enum fails.
 */
export const OnboardingFlowSchema = z.object({
  activeFlow: OnboardingFlowVariants,
  flows: z.partialRecord(OnboardingFlowVariants, OnboardingFlowVersionSchema),
});

/** One key that fails fails the whole set: settings that belong together are never mixed. */
export const RemoteConfigSchema = z.object({
  appBuildNumber: z.number(),
  appStoreAppUrl: z.string(),
  playStoreAppUrl: z.string(),
  privacyPolicyUrl: z.string(),
  termsUrl: z.string(),
  contactAddress: z.string(),
  hardRateWall: z.boolean(),
  apiType: z.number(),
  onDeviceModelEnabled: z.boolean(),
  maxPremiumOfflineIdentificationCount: z.number(),
  signInOptions: z.array(z.string()),
  plantTools: PlantToolsSchema,
  plantToolsVisibleItemCount: z.number(),
  onboardingTutorialActive: z.boolean(),
  isLightMeterActive: z.boolean(),
  maxTotalChatToken: z.number(),
  forceUpdateMinVersion: z.string(),
  isClipboardUdlCheckActive: z.boolean(),
  isAddToGardenSheetActive: z.boolean(),
  gardenAnimationDuration: z.number(),
  isExecutionTimerActive: z.boolean(),
  isExecutionTimerFirstSessionOnly: z.boolean(),
  isAIBotanistQuestionFormActive: z.boolean(),
  onboardingAutoNavigateTimeout: z.number(),
  bugBubbleManager: BugBubbleManagerSchema,
  userReviewMechanism: z.number().default(0),
  userReviewConfig: UserReviewConfigSchema,
  harvestConfig: HarvestSchema,
  userInterviewConfig: UserInterviewConfigSchema,
  pushNotificationAbFlag: z.boolean().default(false),
  onboardingFlow: OnboardingFlowSchema,
});

/**
 * The type after parsing, in which fields with a default are not optional.
 */
export type RemoteConfig = z.infer<typeof RemoteConfigSchema>;
export type PlantToolItem = z.infer<typeof PlantToolItemSchema>;
export type OnboardingFlowStep = z.infer<typeof OnboardingFlowStepSchema>;
