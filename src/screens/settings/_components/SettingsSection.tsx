import type { ReactNode } from 'react';
import { Fragment } from 'react';

import { SettingsGroup } from '@/design-system/settings/SettingsGroup';

import { SETTINGS_SECTION, type SettingId, type SettingsSectionKey } from '../_utils/settingsItems';

/** The settings that the member has, or those of them that the search has found. */
export interface SearchFilterProps {
  searchFilter: ReadonlySet<SettingId>;
}

/** A row is told whether another follows it. */
export type SectionRow = readonly [id: SettingId, draw: (place: { showSeparator: boolean }) => ReactNode];

interface SettingsSectionProps extends SearchFilterProps {
  section: SettingsSectionKey;
  rows: readonly SectionRow[];
  /** Stands above the rows whatever the search has found. */
  notice?: ReactNode;
}

/** One titled card of the settings, with the rows that the search leaves. */
export function SettingsSection({ section, rows, searchFilter, notice }: SettingsSectionProps) {
  const shown = rows.filter(([id]) => searchFilter.has(id));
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
