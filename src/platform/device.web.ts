/** A browser tells little about the device beneath it. */
export const device = {
  brand: null as string | null,
  designName: null as string | null,
  deviceName: null as string | null,
  deviceType: null as number | null,
  deviceYearClass: null as number | null,
  isDevice: true,
  manufacturer: null as string | null,
  modelId: null as string | null,
  modelName: null as string | null,
  osBuildFingerprint: null as string | null,
  osBuildId: null as string | null,
  osInternalBuildId: null as string | null,
  osName: 'Android' as string | null,
  osVersion: null as string | null,
  platformApiLevel: null as number | null,
  productName: null as string | null,
  supportedCpuArchitectures: null as string[] | null,
  totalMemory: null as number | null,
};

export async function getWebViewUserAgent(): Promise<string | null> {
  return navigator.userAgent;
}
