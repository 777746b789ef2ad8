/*
 * Shows four variants of the button, its disabled and loading looks, and one with an icon on the
 * left. No state passes an `onPress`, so a press has no effect.
 */
import { SearchIcon } from '@/design-system/icons/search-icon';
import { colorTokens } from '@/design-system/tokens';
import type { Gallery } from '../gallery/gallery';
import { Button } from './button';

const gallery: Gallery = {
  title: 'Button',
  states: {
    primary: () => <Button title="Add to my garden" />,
    secondary: () => <Button variant="secondaryButton" title="Not now" />,
    tertiary: () => <Button variant="tertiaryButton" title="Remind me" />,
    destructive: () => <Button variant="destructiveButton" title="Remove plant" />,
    // This state and the two below set no `variant`, so they build on the primary button.
    disabled: () => <Button disabled title="Continue" />,
    loading: () => <Button loading title="Saving" />,
    'with an icon': () => (
      <Button
        left={<SearchIcon width={20} height={20} color={colorTokens.base.white} />}
        title="Find a plant"
      />
    ),
  },
};

export default gallery;
