import { Link, router, useLocalSearchParams } from 'expo-router';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppIcon, Header, Text, TextButton, View } from '@/components';
import { GALLERY_MARGIN, type Gallery as Page } from '@/components/gallery/gallery';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Guard } from './guard';

const { size1, size1_5, size2, size3, size4, size6, size8, size10, size12, size14 } = normalizedSizes;
const { mediumEmphasis } = colorTokens.foreground;

const files = require.context('../..', true, /\.gallery\.tsx$/);
const pages = files
  .keys()
  .map((file) => ({
    ...files<{ default: Page }>(file).default,
    folder: file.split('/').slice(1, -1).join('/'),
  }))
  .sort((a, b) => a.title.localeCompare(b.title));
type FiledPage = (typeof pages)[number];

const groups = [
  { folder: 'design-system', title: 'Design system', about: 'Type, colour, pictures and the basic pieces' },
  { folder: 'components', title: 'Component kit', about: 'What several features draw' },
  { folder: 'features', title: 'Features', about: 'Pieces that belong to one feature' },
  { folder: 'shell', title: 'Shell', about: 'What may cover any screen' },
].map((group) => ({ ...group, pages: pages.filter(({ folder }) => folder.split('/')[0] === group.folder) }));

/** Every component in its states: the map of what the application is drawn with. */
export function Gallery() {
  const { only } = useLocalSearchParams<{ only?: string }>();
  const { bottom } = useSafeAreaInsets();
  const content = { paddingHorizontal: GALLERY_MARGIN, paddingBottom: bottom + size14 };

  const page = pages.find(({ title }) => title === only);
  if (page) {
    return (
      <View flex={1} color={colorTokens.base.white}>
        <Header
          backVisible
          LeftComponent={<TextButton text="All" onPress={() => router.replace('/gallery')} />}
          center="Gallery"
          withBottomBorder
        />
        <ScrollView contentContainerStyle={content}>
          <Component {...page} />
        </ScrollView>
      </View>
    );
  }
  return (
    <ScrollView style={styles.ground} contentContainerStyle={content}>
      <Index />
      {groups.map((group) => (
        <Group key={group.title} {...group} />
      ))}
    </ScrollView>
  );
}

function Index() {
  const { top } = useSafeAreaInsets();
  return (
    <View pt={top + size10} space={size8}>
      <View space={size4}>
        <AppIcon size={size14} />
        <Text role="heading" variant="headline" weight="bold">
          What Verdlet is made of
        </Text>
        <Text color={mediumEmphasis}>Every component in all its states, with the folder it lives in.</Text>
      </View>
      {groups.map(({ title, pages }) => (
        <View key={title} space={size3}>
          <Text variant="footnote" weight="semibold">
            {title}
          </Text>
          <View row space={size2} style={styles.links}>
            {pages.map((page) => (
              <Link key={page.title} push href={{ pathname: '/gallery', params: { only: page.title } }}>
                <View style={styles.link}>
                  <Text variant="footnote2" weight="medium" color={colorTokens.primary.default}>
                    {page.title}
                  </Text>
                </View>
              </Link>
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

function Group({ title, about, pages }: (typeof groups)[number]) {
  return (
    <View pt={size14}>
      <Text role="heading" variant="headline" weight="bold">
        {title}
      </Text>
      <Text variant="callout" color={mediumEmphasis}>
        {about}
      </Text>
      {pages.map((page) => (
        <Component key={page.title} {...page} />
      ))}
    </View>
  );
}

function Component({ title, folder, states }: FiledPage) {
  return (
    <View pt={size10} space={size6}>
      <View space={size1}>
        <Text role="heading" variant="headline3" weight="bold">
          {title}
        </Text>
        <Text variant="caption" color={colorTokens.foreground.solidPrimary}>
          src/{folder}
        </Text>
      </View>
      {Object.entries(states).map(([name, State]) => (
        <View key={name} space={size3}>
          <Text variant="caption" weight="medium" color={mediumEmphasis}>
            {name}
          </Text>
          <Guard>
            <State />
          </Guard>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: colorTokens.base.white },
  links: { flexWrap: 'wrap' },
  link: {
    paddingVertical: size1_5,
    paddingHorizontal: size3,
    borderRadius: size12,
    backgroundColor: colorTokens.componentColors.buttons.primaryButton.lightBg,
  },
});
