/** What lies over the page can blur it. Android needs to know beforehand what will be blurred. */
export { BlurTargetView as PageView } from 'expo-blur';
