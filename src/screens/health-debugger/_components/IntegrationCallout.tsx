/*
 * Renders a box with a coloured heading and an explanation, both chosen by hasProblem, which the
 * caller decides. With a problem, the text sends the member to the given path in the health store
 * and then to support through the Help Scout beacon. Without one, the path is not used and
 * HealthStore falls back to its general name. HealthStore and TextLink sit inside the Body text,
 * so they flow with the sentence.
 */
import { View } from 'react-native';

import { openHelpScoutBeacon } from '@/data/support-chat/helpScout';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Subhead } from '@/design-system/typography/Subhead';

import { HealthStore } from './HealthStore';
import { TextLink } from './TextLink';

/** Says whether the app can read a kind of data, and what to do if not. */
export function IntegrationCallout({ hasProblem, path }: { hasProblem: boolean; path: string }) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.box}>
      <Subhead color={hasProblem ? 'warning' : 'interactive'}>
        {hasProblem ? 'You might have problems with your health integration' : 'Your integration looks good'}
      </Subhead>
      {hasProblem ? (
        <Body color="secondary">
          No records can be read from your health app. Visit <HealthStore path={path} /> to check if you have
          records there. If so, contact support{' '}
          <TextLink onPress={() => void openHelpScoutBeacon()}>here</TextLink>.
        </Body>
      ) : (
        <Body color="secondary">
          Tidera can successfully read records from <HealthStore />. No action needed.
        </Body>
      )}
    </View>
  );
}

/**
 * The box needs a different background level in dark mode, hence the choice by the theme's dark
 * flag.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  box: {
    backgroundColor: dark ? colors.background.tertiary : colors.background.secondary,
    borderRadius: borderRadii.lg,
    gap: spacing.s,
    padding: spacing.m,
  },
}));
