import { View } from 'react-native';

import { useTheme } from '@/design-system/theme/useTheme';

interface ProgramProgressBarSectionProps {
  /** "yyyy-MM-dd", empty for a day ahead. */
  date: string;
  isMet: boolean;
  today: string;
}

/** One day of the program. */
export function ProgramProgressBarSection({ date, isMet, today }: ProgramProgressBarSectionProps) {
  const { overlay, text } = useTheme().colors;
  const backgroundColor = date === today ? text.accent : isMet ? text.interactive : overlay;
  return <View style={{ backgroundColor, borderRadius: 4, flex: 1 }} />;
}
