/** The push service is not started yet: nobody is asked for permission and there is no token. */
export const onesignal = async (): Promise<boolean> => false;
export const requestNotificationPermission = async (): Promise<boolean> => false;
export const getNotificationToken = async (): Promise<string | null> => null;
