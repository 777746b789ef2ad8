/*
 * Creates the one Firebase app, from the settings, that the database and the file storage share.
 */
import { initializeApp } from 'firebase/app';
import { settings } from '../settings';

export const firebaseApp = initializeApp({
  apiKey: settings.projectApiKey,
  appId: settings.projectAppId,
  projectId: settings.projectId,
  databaseURL: settings.databaseUrl,
  storageBucket: settings.fileStoreBucket,
});
