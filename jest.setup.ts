import 'react-native-gesture-handler/jestSetup';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@gorhom/bottom-sheet', () => require('./src/platform/testing/bottom-sheet'));
// Where the router is tested, this double stands for the library, and has no word for reduced motion.
jest.mock('react-native-reanimated/mock', () => ({
  ...jest.requireActual('react-native-reanimated/mock'),
  useReducedMotion: () => false,
}));
// Its player is native code, which the component kit asks for as soon as it is imported.
jest.mock('expo-video', () => {
  const player = { play() {}, pause() {}, addListener: () => ({ remove() {} }) };
  return { VideoView: () => null, useVideoPlayer: () => player };
});
