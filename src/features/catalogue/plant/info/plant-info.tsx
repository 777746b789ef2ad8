/*
 * Builds the info page from a plant's content, from the overview down to the articles, leaving out
 * sections whose content is missing. Five sections hand their views to setSectionRef under their
 * SectionNames value, which is how scrollToSection can be asked for one by name. The water
 * calculator gets its plant through the store and not through props.
 */
import type { View as NativeView } from 'react-native';
import { logEvent } from '@/analytics/log-event';
import {
  Articles,
  CareRequirementsSection,
  CareToolsPanel,
  FAQList,
  LetUsKnowCard,
  SectionLayout,
  View,
} from '@/components';
import { useAppDispatch } from '@/core/hooks';
import { normalizedSizes } from '@/design-system/tokens';
import { PestsAndDiseasesCarousel } from '@/features/identification/diagnose/pests-and-diseases-carousel';
import { useWaterCalculatorModal } from '@/features/tools/water-calculator/modal-provider';
import { setWaterCalculatorPlant } from '@/features/tools/water-calculator/slice';
import { SectionNames } from '../../constants';
import type { PlantDetailContent } from '../schemas';
import { FeedbackBox } from './feedback-box';
import { InfoSection } from './info-section';
import { Overview } from './overview';
import { OverviewInfo } from './overview-info';
import { ScientificClassificationTable } from './scientific-classification-table';
import { useLandingEvent } from './use-landing-event';

type PlantInfoProps = {
  content: PlantDetailContent;
  /**
   * React passes null when a section goes away, so whoever keeps the views must be ready for a
   * section without one.
   */
  setSectionRef: (section: SectionNames, view: NativeView | null) => void;
  scrollToSection: (section: SectionNames) => void;
};

const { OVERVIEW, REQUIREMENTS, CULTURE, FAQ, ARTICLES } = SectionNames;

/** What the catalogue says about a plant. */
export function PlantInfo({ content, setSectionRef, scrollToSection }: PlantInfoProps) {
  // The facts hang on the overview: when overview is null, info isn't drawn even if it has items.
  // getPlantDetailSections asks for an overview too before it offers that section.
  const { overview, info, careRequirements, scientificClassification, details, faq } = content;
  const dispatch = useAppDispatch();
  const { openWaterCalculator } = useWaterCalculatorModal();
  // PlantDetail mounts this component only while the info page is chosen, so coming back from the
  // notes or the care guide counts as another arrival.
  useLandingEvent();

  const calculateWater = () => {
    logEvent('btn_plant_detail_water_calculator');
    // Stored before the opening, so that a calculator reading the slice finds this plant from its
    // first render on.
    dispatch(setWaterCalculatorPlant(content));
    openWaterCalculator();
  };

  return (
    <View>
      <SectionLayout space={normalizedSizes.size2}>
        {overview !== null && (
          <>
            <Overview ref={(view) => setSectionRef(OVERVIEW, view)} content={overview} />
            <OverviewInfo
              info={info}
              // The facts were long: without this, closing them would leave the reader somewhere below.
              onSectionToggleChange={(isExpanded) => !isExpanded && scrollToSection(OVERVIEW)}
            />
          </>
        )}
        <FeedbackBox />
        {careRequirements && (
          <CareRequirementsSection
            ref={(view) => setSectionRef(REQUIREMENTS, view)}
            requirements={careRequirements}
          />
        )}
        <ScientificClassificationTable classificationData={scientificClassification} />
        <CareToolsPanel onWaterCalculatorSelect={calculateWater} />
      </SectionLayout>
      <SectionLayout space={normalizedSizes.size4}>
        {details && <InfoSection ref={(view) => setSectionRef(CULTURE, view)} data={details} />}
        <PestsAndDiseasesCarousel />
        {faq && <FAQList ref={(view) => setSectionRef(FAQ, view)} faqData={faq} />}
        <Articles ref={(view) => setSectionRef(ARTICLES, view)} />
      </SectionLayout>
      <LetUsKnowCard />
    </View>
  );
}
