import { useTheme } from '@/design-system/theme/useTheme';

import { Card } from './Card';
import { createCommonCardStyles } from './createCommonCardStyles';
import { PressableCard, type PressableCardProps } from './PressableCard';

/** Cards under one another would otherwise all be as high as their average. */
const OWN_HEIGHT = { flexBasis: 'auto' } as const;

/** Glass in the dark theme, a raised sheet in the light one. It is a control once it has a press. */
export function RaisedCard({ cardId, style, ...props }: Omit<PressableCardProps, 'glass' | 'glassBorder'>) {
  const theme = useTheme();
  const { lightCardShadow, lightCardSurface } = createCommonCardStyles(theme);
  const looks = {
    glass: theme.dark,
    glassBorder: theme.dark,
    style: [lightCardSurface, lightCardShadow, style],
  };
  // Not a control that is switched off: that would switch off the controls on it, too.
  if (!props.onPress) {
    const {
      containerStyle: _,
      disabled: __,
      holdsControls: ___,
      onLongPress: ____,
      onPress: _____,
      ...card
    } = props;
    return <Card testID={cardId} {...card} {...looks} style={[OWN_HEIGHT, ...looks.style]} />;
  }
  return <PressableCard {...props} {...looks} cardId={cardId} />;
}
