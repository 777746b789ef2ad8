// Screens still to come: each name here is what its route opens.
export {
  Placeholder as DiseaseSearch,
  Placeholder as IdentificationTips,
  Placeholder as NoIdentificationResult,
  Placeholder as NoResultPage,
} from '@/components/placeholder/placeholder';
export { IdentificationCamera } from './camera/identification-camera';
export { IdentificationProcess } from './process/identification-process';
