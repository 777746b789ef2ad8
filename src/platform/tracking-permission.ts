import { getTrackingPermissionsAsync, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import type { Permission } from './permission';

export const getTrackingPermission = (): Promise<Permission> => getTrackingPermissionsAsync();
export const requestTrackingPermission = (): Promise<Permission> => requestTrackingPermissionsAsync();
