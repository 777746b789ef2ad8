import Drawing from '@phosphor-icons/core/fill/paw-print-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const ToxicAnimal = createIcon(Drawing, { width: 24, height: 24, color: colorTokens.warning.light });
