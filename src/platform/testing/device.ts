import type { device as phoneDevice } from '../device';

export const device: typeof phoneDevice = {
  brand: 'google',
  designName: 'oriole',
  deviceName: "Daisy's phone",
  deviceType: 1,
  deviceYearClass: 2021,
  isDevice: true,
  manufacturer: 'Google',
  modelId: null,
  modelName: 'Pixel 6',
  osBuildFingerprint: null,
  osBuildId: null,
  osInternalBuildId: null,
  osName: 'Android',
  osVersion: '15',
  platformApiLevel: 35,
  productName: null,
  supportedCpuArchitectures: ['arm64-v8a'],
  totalMemory: 8_000_000_000,
};

export const getWebViewUserAgent = async (): Promise<string | null> => 'Mozilla/5.0 (Linux; Android 15)';
