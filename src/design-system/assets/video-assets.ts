// Each entry is only a reference: a video is read when a player opens it.
declare const require: (video: string) => number;

/** The silent videos that come with the application, by key. */
export const videoAssets = {
  PlantFinderLoading: require('@assets/videos/plant-finder-loading.webm'),
  GetStartedV2Video: require('@assets/videos/get-started-v2.webm'),
  GetStartedV5Video: require('@assets/videos/get-started-v5.webm'),
  OnboardingStep1Video: require('@assets/videos/onboarding-step-1.webm'),
  OnboardingStep2Video: require('@assets/videos/onboarding-step-2.webm'),
  OnboardingStep3Video: require('@assets/videos/onboarding-step-3.webm'),
};
