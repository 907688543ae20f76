/*
 * Renders a card of rows that each navigate to another settings screen of the program. The rows
 * come from a constant table, from which the goal row is taken out for a member without a goal.
 */
import { useNavigation } from '@react-navigation/native';

import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { CardGroup } from '@/design-system/layout/CardGroup';
import { ListItem } from '@/design-system/lists/ListItem';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';

/**
 * The route serves as navigation target, React key and part of the button id, so it has to be
 * unique here. The const assertion keeps routes and icon names as literal types, which lets the
 * compiler check them where they are used.
 */
const LINKS = [
  { route: 'HabitSelection', title: 'Habit Loops', icon: 'track-changes' },
  { route: 'CheckInsConfiguration', title: 'Check-Ins', icon: 'fact-check' },
  { route: 'GoalDashboard', title: 'Goal', icon: 'flag' },
] as const;

/** Leads to what else of the program can be changed here. */
export function SettingsLinks({ hasGoal }: { hasGoal: boolean }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const navigation = useNavigation();
  // With hasGoal false, the three entries shrink to HabitSelection and CheckInsConfiguration; with
  // true, all stay in table order.
  const links = LINKS.filter(({ route }) => hasGoal || route !== 'GoalDashboard');
  return (
    <CardGroup style={createProgramCardStyles(theme).card}>
      {links.map(({ route, title, icon }) => (
        <ListItem
          buttonId={`programSettings.${route}`}
          contentStyle={styles.row}
          key={route}
          LeftComponent={<TideraIcon color="secondary" name={icon} />}
          onPress={() => navigation.navigate(route)}>
          <Body style={styles.title}>{title}</Body>
        </ListItem>
      ))}
    </CardGroup>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  row: { gap: spacing.m, minHeight: 52, paddingHorizontal: spacing.m, paddingVertical: spacing.s },
  title: { flex: 1 },
}));
