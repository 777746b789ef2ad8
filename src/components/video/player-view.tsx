export { VideoView as PlayerView } from 'expo-video';
