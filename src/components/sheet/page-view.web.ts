/** A browser blurs whatever is there. */
export { View as PageView } from 'react-native';
