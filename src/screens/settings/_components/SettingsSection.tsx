import type { ReactNode } from 'react';
import { Fragment } from 'react';

import { SettingsGroup } from '@/design-system/settings/SettingsGroup';

import {
  isOffered,
  SETTINGS_SECTION,
  type SettingId,
  type SettingsSectionKey,
} from '../_utils/settingsItems';

/** What the search has found; nothing shows every row. */
export interface SearchFilterProps {
  searchFilter?: ReadonlySet<string>;
}

/** A row is told whether another follows it. */
export type SectionRow = readonly [id: SettingId, draw: (place: { showSeparator: boolean }) => ReactNode];

interface SettingsSectionProps extends SearchFilterProps {
  section: SettingsSectionKey;
  rows: readonly (SectionRow | false)[];
  /** Stands above the rows whatever the search has found. */
  notice?: ReactNode;
}

/** One titled card of the settings, with the rows that the search leaves. */
export function SettingsSection({ section, rows, searchFilter, notice }: SettingsSectionProps) {
  const shown = rows
    .filter((row): row is SectionRow => row !== false)
    .filter(([id]) => isOffered(id) && (!searchFilter || searchFilter.has(id)));
  if (shown.length === 0) return null;
  return (
    <SettingsGroup title={SETTINGS_SECTION[section]}>
      {notice}
      {shown.map(([id, draw], index) => (
        <Fragment key={id}>{draw({ showSeparator: index < shown.length - 1 })}</Fragment>
      ))}
    </SettingsGroup>
  );
}
