import 'react-native-gesture-handler/jestSetup';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@gorhom/bottom-sheet', () => require('./src/platform/testing/bottom-sheet'));
// Its player is native code, which the component kit asks for as soon as it is imported.
jest.mock('expo-video', () => {
  const player = { play() {}, pause() {}, addListener: () => ({ remove() {} }) };
  return { VideoView: () => null, useVideoPlayer: () => player };
});
