import { useLocalSearchParams } from 'expo-router';
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

type GalleryPage = { title: string; states: Record<string, ComponentType> };

const files = require.context('../..', true, /\.gallery\.tsx$/);

/** Every component in its states: the map of what the application is drawn with. */
export function Gallery() {
  const { only } = useLocalSearchParams<{ only?: string }>();
  const pages = files
    .keys()
    .map((key) => files<{ default: GalleryPage }>(key).default)
    .filter((page) => !only || page.title === only)
    .sort((a, b) => a.title.localeCompare(b.title));

  return (
    <ScrollView style={styles.ground} contentContainerStyle={styles.pages}>
      {pages.map(({ title, states }) => (
        <View key={title}>
          <Text style={styles.title}>{title}</Text>
          {Object.entries(states).map(([name, State]) => (
            <View key={name} style={styles.state}>
              <Text style={styles.name}>{name}</Text>
              <State />
            </View>
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: 'white' },
  pages: { padding: 16, gap: 32 },
  title: { fontSize: 22, fontWeight: '700' },
  state: { marginTop: 16, gap: 8 },
  name: { fontSize: 12, color: '#777' },
});
