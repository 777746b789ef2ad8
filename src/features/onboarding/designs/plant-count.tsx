import { Text } from '@/components';
import { richText, t } from '@/core/translations';
import { colorTokens } from '@/design-system/tokens';

/** Tells how many plants the application knows. The number stands out. */
export const PlantCount = ({ design }: { design: 'getStarted' | 'getStartedV2' }) =>
  richText(
    `onboarding:${design}.description`,
    [
      (text) => (
        <Text variant="body" weight="medium" color={colorTokens.primary.default}>
          {text}
        </Text>
      ),
    ],
    // Some languages write "3000 +" or "3 000", which a line must not end in the middle of.
    { moreThan: t(`onboarding:${design}.highlightKey`).replaceAll(' ', '\u00a0') },
  );
