import { StyleSheet } from 'react-native';
import { Image, Text, Video, View } from '@/components';
import type { Gallery } from '@/components/gallery/gallery';
import { Animation } from '@/platform/animation';
import { colorTokens } from '../tokens';
import { type AnimationAsset, animationAssets } from './animation-assets';
import { imageAssets } from './image-assets';
import { videoAssets } from './video-assets';

const { onboarding, identification, ...others } = imageAssets;

function Frame({ name, children }: { name: string; children: React.ReactNode }) {
  return (
    <View style={styles.frame}>
      <View style={styles.stage}>{children}</View>
      <Text variant="caption3">{name}</Text>
    </View>
  );
}

function Pictures({ pictures }: { pictures: Record<string, number> }) {
  return (
    <View style={styles.wall}>
      {Object.entries(pictures).map(([name, picture]) => (
        <Frame key={name} name={name}>
          <Image source={picture} style={styles.fill} contentFit="contain" />
        </Frame>
      ))}
    </View>
  );
}

const gallery: Gallery = {
  title: 'Pictures, animations and videos',
  states: {
    onboarding: () => <Pictures pictures={onboarding} />,
    identification: () => <Pictures pictures={identification} />,
    'everywhere else': () => <Pictures pictures={others} />,
    animations: () => (
      <View style={styles.wall}>
        {Object.entries<AnimationAsset>(animationAssets).map(([name, animation]) => (
          <Frame key={name} name={name}>
            <Animation source={animation} style={styles.fill} />
          </Frame>
        ))}
      </View>
    ),
    videos: () => (
      <View style={styles.wall}>
        {Object.entries(videoAssets).map(([name, video]) => (
          <Frame key={name} name={name}>
            <Video source={video} style={styles.fill} />
          </Frame>
        ))}
      </View>
    ),
  },
};

export default gallery;

const styles = StyleSheet.create({
  wall: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  frame: { width: 108, gap: 4 },
  stage: {
    width: 108,
    height: 150,
    borderRadius: 12,
    overflow: 'hidden',
    // Dark enough for white drawings, light enough for dark ones.
    backgroundColor: colorTokens.tertiary.soft,
  },
  fill: { width: '100%', height: '100%' },
});
