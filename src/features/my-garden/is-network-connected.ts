import { getConnection } from '@/platform/connectivity';

/** Asked before a plant is saved. A device that can't tell counts as offline. */
export const isNetworkConnected = async () => (await getConnection()).isConnected === true;
