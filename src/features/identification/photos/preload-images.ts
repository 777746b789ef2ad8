import { getState } from '@/core/app-store';

/** Warms the image cache with what the first screens show. */
export async function handlePreloadImages() {
  try {
    const { remoteConfig, home, diagnose } = getState();
    const addresses = [
      ...remoteConfig.values.plantTools.items.map(({ icon }) => icon),
      ...home.trending.map(({ thumbnail }) => thumbnail.formats?.small?.url),
      ...home.categories.map(({ image }) => image?.url),
      ...home.suggestions.map(({ thumbnail }) => thumbnail.formats.small.url),
      ...diagnose.diagnoses.map(({ thumbnail }) => thumbnail?.url),
      ...home.trendingPlants.map(({ image }) => image),
    ].filter((address): address is string => !!address);
    // Start-up needs no image view yet.
    const pictures = await import('expo-image');
    await pictures.Image.prefetch(addresses);
  } catch (error) {
    console.error('Error preloading the images of remote configuration and home', error);
  }
}
