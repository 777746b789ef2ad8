import { View, type ViewProps } from '../view/view';
import { panel } from './panel-style';

/** Several sections of a screen in one panel. */
export function SectionLayout({ style, ...rest }: ViewProps) {
  return <View style={[panel, style]} {...rest} />;
}
