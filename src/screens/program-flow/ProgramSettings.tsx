/*
 * Shows the active program, a button that leads to the program choice, the settings links and the
 * health stats. Each time the screen gains focus it calls endRun from the flow context, so a run
 * that was begun and left does not linger. The function is handed to useFocusEffect as it is: that
 * hook repeats its effect whenever it gets a new function, so an inline wrapper would end the run
 * on every render. The content below waits for the active program query.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { HealthStatsSection } from '@/components/programs/HealthStatsSection';
import { useActiveProgram } from '@/data/programs/useActiveProgram';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { Loaded } from '@/design-system/layout/Loaded';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Title2 } from '@/design-system/typography/Title2';

import { SettingsLinks } from './_components/SettingsLinks';
import { useProgramFlow } from './_data/programFlowContext';
import { useFlowHeader } from './_data/useFlowHeader';

/** What the member can change about her program. */
export function ProgramSettings() {
  useFlowHeader('Program Settings', 'programSettings.close');
  const styles = createStyles(useTheme());
  const { navigate } = useNavigation();
  // Whoever comes back here has left the choice of another program.
  useFocusEffect(useProgramFlow().endRun);
  // A loaded query can still hold no program. The render function then leaves out the title block,
  // names the button "Choose a Program" and passes hasGoal as false and programType as undefined.
  const query = useActiveProgram();
  // The links and the health stats stand outside the check for a program, so a member without one
  // can reach them too. The double negation turns a goal object, or its absence, into the plain
  // boolean that SettingsLinks gets.
  return (
    <TideraScrollView>
      <Loaded failure="Your program could not be loaded" of={query}>
        {(program) => (
          <TideraContentView style={styles.content}>
            {program && (
              <View style={styles.program}>
                <View style={styles.title}>
                  <TideraCommunityIcon color="interactiveTint" name={program.definition.icon} size={28} />
                  <Title2 accessibilityRole="header">{program.definition.title}</Title2>
                </View>
                <Body color="secondary">{program.definition.description}</Body>
              </View>
            )}
            <TideraButton
              buttonId="programSettings.changeProgram"
              onPress={() => navigate('ProgramSelection')}
              size="medium"
              title={program ? 'Change Program' : 'Choose a Program'}
              type="tinted"
            />
            <SettingsLinks hasGoal={!!program?.goal} />
            <HealthStatsSection programType={program?.programType} />
          </TideraContentView>
        )}
      </Loaded>
    </TideraScrollView>
  );
}

/**
 * The large gap separates the blocks of the page; the smaller one holds icon, title and
 * description together as one block.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { ...pagePadding, gap: spacing.l },
  program: { gap: spacing.s },
  title: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
}));
