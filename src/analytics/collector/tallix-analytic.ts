/*
 * Builds the collector client for this application and the fixed fields that go with its events.
 * Both are made once, when the module is first loaded, so senders share one client and the device
 * values are read a single time. Senders spread the fields last, so these win over a field of the
 * same name.
 */
import { application } from '@/platform/application';
import { device } from '@/platform/device';
import { AppsEnum, PlatformEnum, TallixAnalytics } from './client';

export const tallixAnalytic = new TallixAnalytics({ app: AppsEnum.VERDLET, platform: PlatformEnum.MOBILE });

/** What every event says of the application and the device it comes from. */
export const baseXLoggingParams = {
  platform: 'android',
  app_version: application.version,
  device_properties: {
    mobile_brand_name: device.brand,
    design_name: device.designName,
    device_name: device.deviceName,
    device_type: device.deviceType,
    device_year_class: device.deviceYearClass,
    is_device: device.isDevice,
    manufacturer: device.manufacturer,
    modelId: device.modelId,
    mobile_model_name: device.modelName,
    os_build_fingerprint: device.osBuildFingerprint,
    os_build_id: device.osBuildId,
    os_internal_build_id: device.osInternalBuildId,
    os_name: device.osName,
    os_version: device.osVersion,
    platform_api_level: device.platformApiLevel,
    product_name: device.productName,
    supported_cpu_architectures: device.supportedCpuArchitectures,
    total_memory: device.totalMemory,
  },
};
