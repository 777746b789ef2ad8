import { useState } from 'react';
import type { Gallery } from '../gallery';
import { Header } from './header';
import { SearchBar } from './search-bar';
import { TextButton } from './text-button';

const nothing = () => {};

function Search() {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <SearchBar
      isFocused={isFocused}
      onPress={() => setIsFocused(true)}
      onCancel={() => setIsFocused(false)}
    />
  );
}

const gallery: Gallery = {
  title: 'Header',
  states: {
    'a title': () => <Header center="My Garden" />,
    'both sides': () => (
      <Header
        withBottomBorder
        LeftComponent={<TextButton text="Cancel" onPress={nothing} />}
        center="New reminder"
        RightComponent={<TextButton text="Done" textProps={{ weight: 'semibold' }} onPress={nothing} />}
      />
    ),
    'a long title and a disabled action': () => (
      <Header
        center="Variegated Swiss cheese plant from the balcony"
        RightComponent={<TextButton text="Save" disabled onPress={nothing} />}
      />
    ),
    'SearchBar, press it': Search,
  },
};

export default gallery;
