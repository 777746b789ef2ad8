import type { View } from 'react-native';
import type { SectionNames } from '../constants';
import type { PlantDetailContent } from '../schemas';

type PlantInfoProps = {
  content: PlantDetailContent;
  setSectionRef: (section: SectionNames, view: View | null) => void;
  scrollToSection: (section: SectionNames) => void;
};

/** What the catalogue says about a plant. */
export function PlantInfo(_props: PlantInfoProps) {
  return null;
}
