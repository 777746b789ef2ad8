import type { ComponentProps } from 'react';
import { Button } from '@/components';
import { colorTokens } from '@/design-system/tokens';

/** Black, so that it leaves the colour to the stars. */
export const ReviewButton = (
  props: Pick<ComponentProps<typeof Button>, 'title' | 'disabled' | 'onPress'>,
) => (
  <Button
    style={fullWidth}
    innerViewProps={props.disabled ? undefined : { color: colorTokens.base.black }}
    {...props}
  />
);

const fullWidth = { alignSelf: 'stretch' } as const;
