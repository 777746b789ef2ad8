/*
 * Reads and requests camera access through Expo, in the application's own `Permission` shape.
 */
import { Camera } from 'expo-camera';
import type { Permission } from './permission';

export const readCameraAccess = (): Promise<Permission> => Camera.getCameraPermissionsAsync();
export const askCameraAccess = (): Promise<Permission> => Camera.requestCameraPermissionsAsync();
