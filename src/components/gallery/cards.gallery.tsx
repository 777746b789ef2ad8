/*
 * Supplies the gallery with sample states of the card components, each under the name that its key
 * gives. A state is rendered without props, so texts, ids and handlers are fixed here, and
 * pictures get their address from `plantPicture`. Most handlers do nothing; one banner holds state
 * of its own, to show a subtitle that changes. Cards meant to reach the screen's edges are wrapped
 * in `FullWidth`.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { WaterIcon } from '@/design-system/icons/water-icon';
import { normalizedSizes } from '@/design-system/tokens';
import { Banner } from '../banner/banner';
import { CategoryItem } from '../category-item/category-item';
import { PlantCard } from '../plant-card/plant-card';
import { PlantToolsItem } from '../plant-tools-item/plant-tools-item';
import { SpotlightCard } from '../spotlight-card/spotlight-card';
import { TrendingItem } from '../trending-item/trending-item';
import { View } from '../view/view';
import { FullWidth, type Gallery } from './gallery';
import { plantPicture } from './gallery-pictures';

const nothing = () => {};
const waterIcon = <WaterIcon width={normalizedSizes.size8} height={normalizedSizes.size8} />;

/**
 * Keeps the count in state, so that one mounted banner gets a new subtitle instead of being
 * replaced. It begins with "3 plants need you", and the first press makes it "4 plants need you".
 */
function ChangingBanner() {
  const [count, setCount] = useState(3);
  return (
    <Banner
      title="Tasks for today"
      subtitle={`${count} plants need you`}
      icon={waterIcon}
      animateSubtitle
      onClick={() => setCount(count + 1)}
    />
  );
}

/**
 * Spread into three of the PlantCard states, which then differ in `variant` alone; the chevron
 * state passes none and shows the default.
 */
const monstera = {
  id: 1,
  commonName: 'Swiss Cheese Plant',
  scientificName: 'Monstera deliciosa',
  imageURL: plantPicture('monstera'),
};

/**
 * Each key is both the state's name and its identity, so a new state needs a name not used yet.
 */
const gallery: Gallery = {
  title: 'Cards',
  states: {
    PlantToolsItem: () => (
      <View row>
        <PlantToolsItem i18nTitleKey="lightMeter" icon={plantPicture('monstera')} onSelect={nothing} />
        <PlantToolsItem
          i18nTitleKey="diseaseIdentifier"
          icon={plantPicture('aloe-vera')}
          onSelect={nothing}
        />
      </View>
    ),
    Banner: () => <Banner title="Your garden is thriving" subtitle="Nothing to do today" icon={waterIcon} />,
    'Banner, pressable, with a subtitle that changes': ChangingBanner,
    // The middle item has no label, so it can be compared with the labelled ones on either side.
    TrendingItem: () => (
      <FullWidth>
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          <TrendingItem
            id={1}
            name="Swiss Cheese Plant"
            imageUrl={plantPicture('monstera')}
            label="Popular"
          />
          <TrendingItem id={2} name="Aloe Vera" imageUrl={plantPicture('aloe-vera')} />
          <TrendingItem id={3} name="Lavender" imageUrl={plantPicture('lavender')} label="In season" />
        </ScrollView>
      </FullWidth>
    ),
    // The second item leaves out `image`, to show the form without one in the same row.
    CategoryItem: () => (
      <View row>
        <CategoryItem title="Indoor Plants" image={plantPicture('monstera')} onSelect={nothing} />
        <CategoryItem title="Without a picture" onSelect={nothing} />
      </View>
    ),
    SpotlightCard: () => (
      <SpotlightCard
        subtitle="Plant care"
        title="Why leaves turn yellow, and what helps"
        imageSource={plantPicture('aloe-vera')}
      />
    ),
    'PlantCard, chevron': () => (
      <FullWidth>
        <PlantCard {...monstera} onPress={nothing} />
      </FullWidth>
    ),
    'PlantCard, options': () => (
      <FullWidth>
        <PlantCard {...monstera} variant="three-dot" onPress={nothing} />
      </FullWidth>
    ),
    'PlantCard, plus until it is in the garden': () => (
      <FullWidth>
        <PlantCard {...monstera} variant="circular-plus" onPress={nothing} />
      </FullWidth>
    ),
    'PlantCard, no control, no picture': () => (
      <FullWidth>
        <PlantCard commonName="Unknown Fern" variant="none" />
      </FullWidth>
    ),
  },
};

export default gallery;
