import { useLocalSearchParams } from 'expo-router';

/** The parameters of the route that shows the calling screen; all of them are texts. */
export const useAppLocalSearchParams = () => useLocalSearchParams<Record<string, string>>();
