import { useEffect, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import type { CameraDevice, CameraHandle, CameraPreviewProps } from '../camera';
import type { Permission } from '../permission';
import { onPhoneChange, phone, tellPhoneChange } from './phone';

export { waitForCamera } from '../camera-opening';
export type { CameraDevice, CameraHandle, CameraPreviewProps };

const DEVICES: CameraDevice[] = [
  { position: 'back', hasFlash: true },
  { position: 'front', hasFlash: false },
];

export const useCameraDevices = (): CameraDevice[] => DEVICES;

export function useCameraPermission(): Permission | null {
  const [permission, setPermission] = useState<Permission>(phone.permissions.camera);
  useEffect(() => onPhoneChange(() => setPermission(phone.permissions.camera)), []);
  return permission;
}

export async function requestCameraPermission(): Promise<Permission> {
  phone.permissions.camera = phone.answerToRequests;
  tellPhoneChange();
  return phone.answerToRequests;
}

export function CameraPreview({ style, ref }: CameraPreviewProps) {
  useImperativeHandle(ref, () => ({ takePhoto: async () => phone.photo }));
  return <View style={style} testID="camera-preview" />;
}
