import Drawing from '@phosphor-icons/core/fill/person-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const ToxicPeople = createIcon(Drawing, { width: 24, height: 25, color: colorTokens.warning.light });
