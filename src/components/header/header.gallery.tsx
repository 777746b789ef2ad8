/*
 * Supplies the gallery with the header in its several forms, from a bare title to one squeezed by
 * a long action, and with the search bar. Each is wrapped in `FullWidth`, because a header
 * measures its title against the whole width of the screen.
 */
import { useState } from 'react';
import { FullWidth, type Gallery } from '../gallery/gallery';
import { SearchBar } from '../search-bar/search-bar';
import { TextButton } from '../text-button/text-button';
import { Header } from './header';
import { ModalHeader } from './modal-header';

const nothing = () => {};

/**
 * The bar doesn't keep its focus itself here: a press sets the state and cancelling clears it, so
 * both looks can be reached from one sample.
 */
function Search() {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <FullWidth>
      <SearchBar
        isFocused={isFocused}
        onPress={() => setIsFocused(true)}
        onCancel={() => setIsFocused(false)}
      />
    </FullWidth>
  );
}

const gallery: Gallery = {
  title: 'Header',
  states: {
    'a title': () => (
      <FullWidth>
        <Header center="My Garden" />
      </FullWidth>
    ),
    'both sides': () => (
      <FullWidth>
        <Header
          withBottomBorder
          LeftComponent={<TextButton text="Cancel" onPress={nothing} />}
          center="New reminder"
          RightComponent={<TextButton text="Done" textProps={{ weight: 'semibold' }} onPress={nothing} />}
        />
      </FullWidth>
    ),
    'a long title and a long, disabled action': () => (
      <FullWidth>
        <Header
          center="Variegated Swiss cheese plant from the balcony"
          RightComponent={<TextButton text="Save as New" disabled onPress={nothing} />}
        />
      </FullWidth>
    ),
    'of a screen that is closed': () => (
      <FullWidth>
        <ModalHeader title="Popular Plants" onClose={nothing} />
      </FullWidth>
    ),
    'SearchBar, press it': Search,
  },
};

export default gallery;
