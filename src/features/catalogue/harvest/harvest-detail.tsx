/*
 * Loads a harvest plant by the id in the route and draws it as badges over a column of blocks. The
 * record yields the list of sections, and that list decides on both badges and blocks, so a
 * section without content has neither. Each block registers its view with the navigator under its
 * section's number, and a pressed badge sends that number back to scroll there. Without an id the
 * visitor is led home; until the plant arrives a skeleton stands in.
 */
import { type ReactNode, useEffect } from 'react';
import { DetailPageSkeleton, LetUsKnowCard, Text, View } from '@/components';
import { t } from '@/core/translations';
import { useAppLocalSearchParams } from '@/core/use-app-local-search-params';
import { normalizedSizes } from '@/design-system/tokens';
import { GoHome } from '../frame/go-home';
import { PlantDetailLayout } from '../frame/plant-detail-layout';
import { Sections } from '../frame/sections';
import { TopSection } from '../frame/top-section';
import { useSectionNavigator } from '../frame/use-section-navigator';
import { Nutrition } from '../panels/nutrition';
import { PlantCompatibility } from '../panels/plant-compatibility';
import { QuickInfo } from '../panels/quick-info';
import { InfoSection } from '../plant/info/info-section';
import { Overview } from '../plant/info/overview';
import { previewOf } from '../preview-of';
import { SectionNames } from './constants';
import { neighbours, picturedNutrients, quickInfoOf, sectionsOf } from './describe-harvest-plant';
import { useLazyGetHomeHarvestPlantDetailQuery } from './endpoints';
import { HarvestDetailHorizontalCarousel as Carousel } from './harvest-detail-horizontal-carousel';
import type { HomeHarvestPlantDetail } from './schemas';

/** How to grow a plant, what it gets on with, and what it is good for. */
export function HarvestDetail() {
  const { id } = useAppLocalSearchParams();
  const [load, { data: plant }] = useLazyGetHomeHarvestPlantDetailQuery();
  const { scrollViewRef, onScroll, setSectionRef, scrollToSection } = useSectionNavigator();
  // The query is lazy, so nothing is asked for until this runs. The result is read from the hook,
  // hence the dropped promise.
  useEffect(() => {
    if (id) void load(id);
  }, [id, load]);

  // Has to come after the hooks, which React needs in the same order at every render.
  if (!id) return <GoHome />;
  // Both returns below have the layout at their root, so React keeps that one instance, and the
  // ref given to it, when the plant arrives.
  if (!plant) {
    return (
      // react-native-web's ScrollView takes its ref only once, when it is first drawn.
      <PlantDetailLayout ref={scrollViewRef} scrollable={false}>
        <DetailPageSkeleton embeddedInLayout />
      </PlantDetailLayout>
    );
  }
  // Badges keep the order of the constants, blocks that of blocksOf. They meet by section number,
  // so the orders may differ: with every section told, nutrition is sixth among the badges and
  // fourth among the blocks.
  const sections = sectionsOf(plant);
  return (
    <PlantDetailLayout
      ref={scrollViewRef}
      onScroll={onScroll}
      coverImages={plant.images.map(({ url }) => url)}
      coverPreviews={plant.images.map(previewOf)}
    >
      {/* Never `isPlantOnGarden`: the id may be that of a garden plant as well, whose settings would open. */}
      <TopSection plantName={plant.name} plantBotanicalName={plant.botanicalName} />
      <Sections sections={sections} onSectionSelected={scrollToSection} />
      <View space={normalizedSizes.size5}>
        {blocksOf(plant)
          .filter(({ section }) => sections.some(({ name }) => name === section))
          .map(({ section, isWide, content }) => (
            <View
              key={section}
              ref={(view) => setSectionRef(view, section)}
              px={isWide ? 0 : normalizedSizes.size5}
            >
              {content}
            </View>
          ))}
      </View>
      <LetUsKnowCard />
    </PlantDetailLayout>
  );
}

/**
 * One stretch of the page. Its section number serves as React key, as filter and as scroll target,
 * so no two blocks may share one.
 */
type Block = {
  section: SectionNames;
  /** Scrolls from edge to edge. */
  isWide?: boolean;
  /**
   * An element is only a description until it is rendered, so the content of a block that is
   * filtered out costs next to nothing.
   */
  content: ReactNode;
};

/**
 * Builds a block for every section, told or not, and leaves the choice to the page's filter. A
 * missing description becomes an empty string just to suit the type, since the overview is then
 * filtered out. A new section needs a block here as well as a badge, or its badge would lead
 * nowhere.
 */
const blocksOf = (plant: HomeHarvestPlantDetail): Block[] => [
  { section: SectionNames.OVERVIEW, content: <Overview content={plant.description ?? ''} /> },
  {
    section: SectionNames.QUICK_INFO,
    content: (
      <View space={normalizedSizes.size3}>
        <Text role="heading" variant="body3" weight="semibold">
          {t('harvestDetail:sections.quickInfo')}
        </Text>
        <QuickInfo items={quickInfoOf(plant)} showSectionTitle={false} />
      </View>
    ),
  },
  {
    section: SectionNames.VARIETIES,
    content: <Carousel sectionTitle={t('harvestDetail:sections.varieties')} items={plant.varieties} />,
  },
  {
    section: SectionNames.NUTRITION,
    isWide: true,
    content: (
      <Nutrition sectionTitle={t('harvestDetail:sections.nutrition')} nutrients={picturedNutrients(plant)} />
    ),
  },
  {
    section: SectionNames.COMPANION_PLANTS,
    isWide: true,
    content: (
      <PlantCompatibility
        sectionTitle={t('harvestDetail:sections.companionPlants')}
        items={neighbours(plant.companionPlants, true)}
      />
    ),
  },
  {
    section: SectionNames.COMBATIVE_PLANTS,
    isWide: true,
    content: (
      <PlantCompatibility
        sectionTitle={t('harvestDetail:sections.combativePlants')}
        items={neighbours(plant.combativePlants, false)}
      />
    ),
  },
  {
    section: SectionNames.PESTS,
    content: <Carousel sectionTitle={t('harvestDetail:sections.pests')} items={plant.pests} />,
  },
  {
    section: SectionNames.DISEASES,
    content: <Carousel sectionTitle={t('harvestDetail:sections.diseases')} items={plant.diseases} />,
  },
  {
    section: SectionNames.BENEFICIAL_CREATURES,
    content: (
      <Carousel
        sectionTitle={t('harvestDetail:sections.beneficialCreatures')}
        items={plant.beneficialCreatures}
      />
    ),
  },
  {
    section: SectionNames.INFO,
    content: (
      <InfoSection
        showRandomIcon
        data={plant.contentFields.map(({ name, description }) => ({ title: name, description }))}
      />
    ),
  },
];
