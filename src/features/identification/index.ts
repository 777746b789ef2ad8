export { IdentificationCamera } from './camera/identification-camera';
export { DiseaseSearch } from './diagnose/disease-search';
export { IdentificationTips } from './help/identification-tips';
export { NoIdentificationResult } from './help/no-identification-result';
export { NoResultPage } from './help/no-result-page';
export { IdentificationProcess } from './process/identification-process';
