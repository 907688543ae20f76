/*
 * Shows the logo above a group of rows with the app's version and build number. The rows are made
 * from a fixed list of label and value pairs, so a further fact needs only a further pair.
 */
import { View } from 'react-native';

import { LogoTitle } from '@/design-system/headers/LogoTitle';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { SettingRow } from '@/design-system/settings/SettingRow';
import { SettingsGroup } from '@/design-system/settings/SettingsGroup';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { buildNumber, version } from '@/platform/appVersion';

/**
 * `as const` makes each entry a pair of fixed length, which gives `label` and `value` their own
 * types. The label is also the React key, so it has to be unique.
 */
const FACTS = [
  ['Version', version],
  ['Build', buildNumber],
] as const;

/** Which app this is: what support asks for first. */
export function About() {
  const styles = createStyles(useTheme());
  useNewScreenHeaderStyle('About');
  // The values are selectable so that they can be copied. The last row has no separator.
  return (
    <ScrollingScreenContainer>
      <View style={styles.logo}>
        <LogoTitle />
      </View>
      <SettingsGroup>
        {FACTS.map(([label, value], index) => (
          <SettingRow
            key={label}
            label={label}
            rightContent={
              <Callout color="secondary" selectable>
                {value}
              </Callout>
            }
            showSeparator={index < FACTS.length - 1}
          />
        ))}
      </SettingsGroup>
    </ScrollingScreenContainer>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  logo: { alignItems: 'center', paddingVertical: spacing.xxl },
}));
