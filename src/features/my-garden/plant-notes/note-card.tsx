import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { Skeleton, Text, View } from '@/components';
import { dayjs } from '@/core/dates';
import { t } from '@/core/translations';
import { HorizontalThreeDotIcon } from '@/design-system/icons/horizontal-three-dot-icon';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { playHaptic } from '@/platform/haptics';
import { NoteImage } from './note-image';

const WIDTH = normalize(318);

type NoteCardProps = {
  title?: string | null;
  imageUri?: (string | null)[];
  /** Today when it is missing. */
  date?: string;
  /** The note is still on its way to the server. */
  isUploading?: boolean;
  onOptionMenuPress?: () => void;
};

/** A note beside its day. The lines below the days join the cards to a timeline. */
export function NoteCard({
  title,
  imageUri = [],
  date,
  isUploading = false,
  onOptionMenuPress,
}: NoteCardProps) {
  const openOptions = () => {
    void playHaptic('medium');
    onOptionMenuPress?.();
  };
  return (
    <View row space={normalizedSizesWidth.size2}>
      <View flex={1} centerX>
        <Text variant="caption3" weight="semibold" color={colorTokens.foreground.solidPrimary}>
          {dayjs(date).format('MMM').toUpperCase()}
        </Text>
        <Text variant="body" weight="bold">
          {dayjs(date).format('DD')}
        </Text>
        <View style={styles.line} />
      </View>
      <View style={styles.card}>
        <View row space={normalizedSizes.size2} px={normalizedSizes.size4} py={normalizedSizes.size3}>
          <View flex={1} centerY>
            {isUploading ? (
              <Skeleton width={normalize(112)} height={normalizedSizes.size3} radius={normalize(50)} />
            ) : (
              <Text variant="footnote">{title}</Text>
            )}
          </View>
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={t('plantDetail:notes.editNoteOptions.description')}
            hitSlop={20}
            onPress={openOptions}
          >
            <HorizontalThreeDotIcon />
          </TouchableOpacity>
        </View>
        {imageUri.length > 1 ? (
          <PhotoStrip uris={imageUri} />
        ) : (
          <NoteImage key={imageUri[0]} size={WIDTH} imageUri={imageUri[0]} isUploading={isUploading} />
        )}
      </View>
    </View>
  );
}

function PhotoStrip({ uris }: { uris: (string | null)[] }) {
  const size = normalize(uris.length === 2 ? 159 : 120, 'height');
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.photos}>
      {uris.map((uri, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: photos that are gone have no address to tell them apart
        <NoteImage key={`${position}_${uri}`} size={size} imageUri={uri} radius={normalizedSizes.size3} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  line: {
    flex: 1,
    width: 1,
    marginVertical: normalizedSizes.size1,
    backgroundColor: colorTokens.borders.default,
  },
  card: {
    width: WIDTH,
    marginBottom: normalizedSizes.size4,
    borderRadius: normalizedSizes.size3,
    borderWidth: 1,
    borderColor: colorTokens.borders.default,
    backgroundColor: colorTokens.surface.secondary,
    overflow: 'hidden',
  },
  photos: { gap: normalizedSizes.size0_5 },
});
