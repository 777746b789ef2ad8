import { Path } from 'react-native-svg';
import { Svg, type SvgProps } from '@/design-system/icons/svg';
import { colorTokens } from '@/design-system/tokens';

const SPARKLES = [
  { x: 10.7, y: 111.6, size: 18 },
  { x: 113.1, y: 24.2, size: 17 },
  { x: 129.5, y: 43.1, size: 22 },
];

function drawSparkle({ x, y, size }: (typeof SPARKLES)[number]) {
  const reach = size / 2;
  const waist = size / 12;
  return [
    `M${x} ${y - reach}`,
    `Q${x + waist} ${y - waist} ${x + reach} ${y}`,
    `Q${x + waist} ${y + waist} ${x} ${y + reach}`,
    `Q${x - waist} ${y + waist} ${x - reach} ${y}`,
    `Q${x - waist} ${y - waist} ${x} ${y - reach}Z`,
  ].join('');
}

export function MaintenanceIcon({
  color = colorTokens.primary.default,
  ...props
}: SvgProps & { color?: string }) {
  return (
    <Svg width={141} height={140} viewBox="0 0 141 140" {...props}>
      <Path
        fill={color}
        fillRule="evenodd"
        d="M69 28.6a45 45 0 1 1 0 90a45 45 0 1 1 0-90ZM64.2 55.4a4.8 4.8 0 0 1 9.6 0v21a4.8 4.8 0 0 1-9.6 0ZM69 86a5.3 5.3 0 1 1 0 10.6a5.3 5.3 0 1 1 0-10.6Z"
      />
      <Path
        fill={colorTokens.componentColors.badge.primaryBadge.fgDisabled}
        d={SPARKLES.map(drawSparkle).join('')}
      />
    </Svg>
  );
}
