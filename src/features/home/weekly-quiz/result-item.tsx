import { Text, View } from '@/components';
import { CheckCircleFilledIcon } from '@/design-system/icons/check-circle-filled-icon';
import { colorTokens, normalizedSizesWidth } from '@/design-system/tokens';
import { CloseCircleFilledIcon } from './icons';

const WRONG = '#A2845E';

export function ResultItem({ answer, isCorrect }: { answer: string; isCorrect: boolean }) {
  const color = isCorrect ? colorTokens.success.default : WRONG;
  const Icon = isCorrect ? CheckCircleFilledIcon : CloseCircleFilledIcon;
  return (
    <View row center space={normalizedSizesWidth.size2}>
      <Icon width={20} height={20} color={color} />
      <Text variant="callout" weight="medium" color={color} style={{ flexShrink: 1 }}>
        {answer}
      </Text>
    </View>
  );
}
