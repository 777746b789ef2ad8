import { initialize, LogLevel, setCustomUserId } from '@microsoft/react-native-clarity';
import { noteNotConfigured } from './not-configured';
import { settings } from './settings';

const isConfigured = settings.recordingProjectId !== '';

export function startSessionRecording(): void {
  if (isConfigured) initialize(settings.recordingProjectId, { logLevel: LogLevel.None });
  else noteNotConfigured('Session recording', 'EXPO_PUBLIC_RECORDING_PROJECT_ID');
}

export function setSessionUserId(id: string): void {
  if (isConfigured) setCustomUserId(id);
}
