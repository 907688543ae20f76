/*
 * Shows the diagnosis for one kind of health data, which is described entirely by the props. The
 * permission function, the reading function and the optional raw source each feed a hook, and
 * their results fill the callout, the summary and the list. A kind without a raw source gets no
 * export.
 */
import { View } from 'react-native';

import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { TideraFlatList } from '@/design-system/lists/TideraFlatList';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Subhead } from '@/design-system/typography/Subhead';

import type { HealthKind } from '../_data/HealthKind';
import { useGetCountFromHealthApp } from '../_data/useGetCountFromHealthApp';
import { useGetValuesFromHealthApp } from '../_data/useGetValuesFromHealthApp';
import { useHasRequestedPermissions } from '../_data/useHasRequestedPermissions';
import { GenericDebuggerExport } from './GenericDebuggerExport';
import { HealthDebuggerItem } from './HealthDebuggerItem';
import { HealthStore } from './HealthStore';
import { IntegrationCallout } from './IntegrationCallout';

/** Whether the app can read one kind of health data, and its latest records. */
export function GenericDebugger<Item, Raw>({
  dataFn,
  formatFn,
  permissionsFn,
  place,
  raw,
}: HealthKind<Item, Raw>) {
  const styles = createStyles(useTheme());
  const hasRequestedPermissions = useHasRequestedPermissions(permissionsFn);
  const rows = useGetValuesFromHealthApp(dataFn, formatFn);
  const count = useGetCountFromHealthApp(raw);
  // Used for the callout and, with a further step appended, for the hint on where to check access.
  const healthAppPath = `Apple Health -> Browse -> ${place}`;

  // An empty list counts as a problem even when permissions were requested, because a request does
  // not show that access was granted. The list is keyed by index, so two records with the same
  // date and value do not clash. A count of 0 is still shown: only undefined hides that row.
  return (
    <TideraContentView defaultPadding style={styles.screen}>
      <IntegrationCallout hasProblem={!hasRequestedPermissions || rows.length === 0} path={healthAppPath} />
      <View>
        <HealthDebuggerItem
          label="Permissions requested"
          moreInfo={
            <Caption1 color="secondary">
              If Yes, the permissions have been requested but it does not necessarily mean that they were
              granted. Visit <HealthStore path={`${healthAppPath}-> Data Sources and Access`} /> to check if
              the permissions were given.
            </Caption1>
          }
          value={hasRequestedPermissions ? 'Yes' : 'No'}
        />
        {count !== undefined && <HealthDebuggerItem label="Count" value={String(count)} />}
      </View>
      <Subhead>Latest records ({rows.length})</Subhead>
      <TideraFlatList
        contentContainerStyle={styles.rows}
        data={rows}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => (
          <HealthDebuggerItem label={item.date} label2={item.date2} value={item.value} />
        )}
        style={styles.list}
      />
      {raw && <GenericDebuggerExport {...raw} />}
    </TideraContentView>
  );
}

/**
 * The screen and the list both take flex 1, so the list scrolls within the height that is left and
 * the export stays in view below it.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  screen: { flex: 1, gap: spacing.m },
  list: { flex: 1 },
  rows: { gap: spacing.xs, paddingBottom: spacing.l },
}));
