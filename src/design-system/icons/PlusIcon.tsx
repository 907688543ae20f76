import { Path, Svg, type SvgProps } from 'react-native-svg';

export function PlusIcon({ color = '#000', ...props }: SvgProps) {
  return (
    <Svg width={30} height={30} viewBox="0 0 24 24" {...props}>
      <Path
        d="M12 5V19M5 12H19"
        fill="none"
        stroke={color}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
