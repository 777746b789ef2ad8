import { usePathname } from 'expo-router';
import { StyleSheet, Text, View } from 'react-native';

/** Stands in for a screen that is not written yet. */
export function Placeholder() {
  const pathname = usePathname();
  return (
    <View style={styles.screen}>
      <Text>{pathname}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
