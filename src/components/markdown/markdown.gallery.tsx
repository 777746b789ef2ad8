import { useState } from 'react';
import { normalizedSizes } from '@/design-system/tokens';
import { Button } from '../button/button';
import type { Gallery } from '../gallery/gallery';
import { plantPicture } from '../gallery/gallery-pictures';
import { TypewriterText } from '../typewriter-text/typewriter-text';
import { View } from '../view/view';
import { Markdown } from './markdown';

const article = `More houseplants drown than dry out. Roots need *air*, and **wet soil** has none left to give. [Read on](https://example.org), or ask.

## Follow the season

- **Spring:** plants grow and drink.
- **Winter:** most plants need half as much, and succulents next to nothing.
  - Cacti need nothing.

3. Water the plant the day before.
4. Loosen the roots.

![A monstera](${plantPicture('monstera')})

> A plant in too large a pot stays wet.`;

const others = `# First level

### Third level

Use \`code\` seldom.

| Plant | Litres |
| --- | --- |
| Tomato | 2 |

---`;

const answer =
  'Yellow leaves at the bottom are old leaves. Yellow leaves all over the plant mean that its roots are wet: let the soil dry.';

function Answer() {
  const [count, setCount] = useState(0);
  return (
    <View space={normalizedSizes.size4}>
      <TypewriterText key={count} textContent={answer} />
      <Button title="Write again" onPress={() => setCount(count + 1)} />
    </View>
  );
}

const gallery: Gallery = {
  title: 'Markdown',
  states: {
    'an article': () => <Markdown>{article}</Markdown>,
    "the renderer's own styles": () => <Markdown>{others}</Markdown>,
    'a message': () => <Markdown kind="message">{article}</Markdown>,
    'TypewriterText, once': Answer,
  },
};

export default gallery;
