import { Fragment } from 'react';
import { View } from 'react-native';

import type { Theme } from '@/design-system/theme/Theme';
import { Caption2 } from '@/design-system/typography/Caption2';
import type { Macros } from '@/lib/macros/Macros';
import { getCompactMacronutrientName, getDisplayableMacronutrientValue } from '@/lib/macros/macroTexts';

const SHOWN = ['calories', 'protein', 'fat', 'carbs', 'fiber'] as const;

/** The main nutrients of a meal on one line, without those that it does not have. */
export function CompactMacrosView({ macros, theme }: { macros?: Macros; theme: Theme }) {
  const { secondary, tertiary } = theme.colors.text;
  const items = SHOWN.flatMap((macro) => {
    const amount = macros?.[macro];
    return amount ? [{ macro, value: getDisplayableMacronutrientValue(amount, macro) }] : [];
  });
  if (!items.length) return null;
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' }}>
      {items.map(({ macro, value }, index) => (
        <Fragment key={macro}>
          {index > 0 && (
            <Caption2 color={tertiary} fontSize={11} style={{ marginHorizontal: 6 }}>
              •
            </Caption2>
          )}
          <Caption2 color={secondary} fontSize={11} fontWeight="600">
            {value}
          </Caption2>
          <Caption2 color={tertiary} fontSize={11} style={{ marginLeft: 2 }}>
            {getCompactMacronutrientName(macro)}
          </Caption2>
        </Fragment>
      ))}
    </View>
  );
}
