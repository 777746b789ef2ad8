/** The push service is not started yet: nobody is asked for permission and there is no token. */
export const onesignal = async (): Promise<boolean> => false;
export const requestNotificationPermission = async (): Promise<boolean> => false;
export const getNotificationToken = async (): Promise<string | null> => null;
export const waitForOneSignalInitialization = async (): Promise<boolean> => false;
export const syncNotificationPermissionProperty = async (_answer: {
  hasPermission?: boolean;
  source?: 'initial' | 'permission_change' | 'prompt_result';
}): Promise<'allowed' | 'denied' | 'not_determined'> => 'not_determined';
