import { type CameraFeatureType, IdentificationType } from '../constants';
import { DiseaseIdentifierFeatureSwitch } from './disease-identifier-feature-switch';
import { MultiplePhotoFeatureSwitch } from './multiple-photo-feature-switch';

type CameraFeatureTypeSwitchProps = {
  type: IdentificationType;
  onChange: (mode: CameraFeatureType) => void;
};

/** What each kind of identification offers beside the shutter. */
export function CameraFeatureTypeSwitch({ type, onChange }: CameraFeatureTypeSwitchProps) {
  if (type === IdentificationType.TREE) return null;
  if (type === IdentificationType.DISEASE) return <DiseaseIdentifierFeatureSwitch />;
  return <MultiplePhotoFeatureSwitch onChange={onChange} />;
}
