import type { Permission } from '../permission';
import { phone } from './phone';

export const getTrackingPermission = async (): Promise<Permission> => phone.permissions.tracking;

export async function requestTrackingPermission(): Promise<Permission> {
  phone.permissions.tracking = phone.answerToRequests;
  return phone.answerToRequests;
}
