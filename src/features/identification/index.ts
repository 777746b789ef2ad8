// Screens still to come: each name here is what its route opens.
export {
  Placeholder as DiseaseSearch,
  Placeholder as IdentificationCamera,
  Placeholder as IdentificationTips,
  Placeholder as NoIdentificationResult,
  Placeholder as NoResultPage,
} from '@/components/placeholder/placeholder';
export { IdentificationProcess } from './process/identification-process';
