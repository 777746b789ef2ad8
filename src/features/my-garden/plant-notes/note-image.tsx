import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Image, Skeleton, Spinner, Text, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';

type NoteImageProps = {
  /** The width; the height follows from the picture. */
  size: number;
  imageUri?: string | null;
  isUploading?: boolean;
  radius?: number;
};

/** A photo of a note, or what stands in its place. Give it the address as its key, too. */
export function NoteImage({ size, imageUri, isUploading = false, radius = 0 }: NoteImageProps) {
  const [aspectRatio, setAspectRatio] = useState<number>();
  const [hasFailed, setHasFailed] = useState(false);

  if (!imageUri) return isUploading ? <UploadingNote size={size} /> : null;
  if (hasFailed) {
    return (
      <View center width={size} height={normalizedSizes.size20} p={normalizedSizes.size2}>
        <Text variant="footnote" center color={colorTokens.foreground.lowEmphasis}>
          {t('common:imageLoadError')}
        </Text>
      </View>
    );
  }
  return (
    <View width={size} radius={radius} style={[styles.picture, { aspectRatio: aspectRatio ?? 1 }]}>
      {!aspectRatio && <Skeleton style={StyleSheet.absoluteFill} />}
      <Image
        source={imageUri}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
        onLoad={({ source: { width, height } }) => setAspectRatio(width / height)}
        onError={({ error }) => {
          console.warn('The photo of a note could not be loaded', error);
          setHasFailed(true);
        }}
      />
    </View>
  );
}

const UploadingNote = ({ size }: { size: number }) => (
  <View
    center
    width={size}
    height={size}
    radius={normalizedSizes.size3}
    color={colorTokens.base.white}
    space={normalizedSizes.size2}
  >
    <Spinner size="small" color={colorTokens.primary.default} />
    <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis}>
      {t('plantDetail:notes.uploading')}
    </Text>
  </View>
);

const styles = StyleSheet.create({ picture: { overflow: 'hidden' } });
