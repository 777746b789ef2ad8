/** Loads a Lottie document. A document is read once, when a player first shows it: start-up carries none. */
export type AnimationAsset = () => Promise<{ default: object }>;

/** The animation documents that come with the application, by key. */
export const animationAssets = {
  single: () => import('@assets/animations/single.json'),
  multiple: () => import('@assets/animations/multiple.json'),
  identifyScanAnimation: () => import('@assets/animations/identify-scan.json'),
  loadingSpinner: () => import('@assets/animations/loading-spinner.json'),
  createGroup: () => import('@assets/animations/create-group.json'),
  planeWindow: () => import('@assets/animations/plane-window.json'),
  saveToGardenAnimation: () => import('@assets/animations/save-to-garden.json'),
  bronzeMedal: () => import('@assets/animations/bronze-medal.json'),
  splash: () => import('@assets/animations/splash.json'),
} satisfies Record<string, AnimationAsset>;
