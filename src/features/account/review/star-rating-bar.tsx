import { TouchableOpacity } from 'react-native';
import { View } from '@/components';
import { StarIcon } from '@/design-system/icons/star-icon';
import { StarOutlineIcon } from '@/design-system/icons/star-outline-icon';
import { colorPrimitives, normalizedSizes } from '@/design-system/tokens';
import { playHaptic } from '@/platform/haptics';

const STARS = [1, 2, 3, 4, 5];

type StarRatingBarProps = { rating: number; onRatingChange: (rating: number) => void };

export function StarRatingBar({ rating, onRatingChange }: StarRatingBarProps) {
  const rate = (star: number) => {
    void playHaptic('light');
    onRatingChange(star);
  };
  return (
    <View row space={normalizedSizes.size3} role="radiogroup">
      {STARS.map((star) => {
        const Star = star <= rating ? StarIcon : StarOutlineIcon;
        return (
          <TouchableOpacity
            key={star}
            role="radio"
            aria-label={`${star} / ${STARS.length}`}
            aria-checked={star === rating}
            hitSlop={normalizedSizes.size1_5}
            onPress={() => rate(star)}
          >
            <Star
              width={normalizedSizes.size9}
              height={normalizedSizes.size9}
              color={colorPrimitives.goldenrodOrange400}
            />
          </TouchableOpacity>
        );
      })}
    </View>
  );
}
