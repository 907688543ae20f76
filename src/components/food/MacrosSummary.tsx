/*
 * Picks one of three views by type and by whether macros are there. The tiled view is chosen first
 * and gets missing macros as they are, while the minimal types show a skeleton until there are
 * some.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import type { Macros } from '@/lib/macros/Macros';

import { MinimalMacrosSkeleton } from './MinimalMacrosSkeleton';
import { MinimalScrollableMacrosSummary } from './MinimalScrollableMacrosSummary';
import { TiledMacrosSummary } from './TiledMacrosSummary';

interface MacrosSummaryProps {
  type: 'minimal-extended' | 'minimal-extended-colorful' | 'minimal-core-only' | 'tiled';
  /** Missing while they load. */
  macros?: Macros | null;
  style?: StyleProp<ViewStyle>;
}

/** The nutrients of a meal, a zone or a day. */
export function MacrosSummary({ type, macros, style }: MacrosSummaryProps) {
  if (type === 'tiled') return <TiledMacrosSummary macros={macros} style={style} />;
  // Goes to skeleton and summary alike, so both are told the same about the extended macros.
  const showExtendedMacros = type !== 'minimal-core-only';
  if (!macros) return <MinimalMacrosSkeleton showExtendedMacros={showExtendedMacros} style={style} />;
  return (
    <MinimalScrollableMacrosSummary
      colorful={type === 'minimal-extended-colorful'}
      macros={macros}
      showExtendedMacros={showExtendedMacros}
      style={style}
    />
  );
}
