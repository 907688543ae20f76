/*
 * Shows the dose amount from the GLP-1 profile as a row that opens a sheet for changing it. The
 * profile hook gives both the amount and its setter, so the row shows what the profile holds and
 * no copy is kept here. The only local state is whether the sheet is open.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { GLP1DoseAmountSheet } from '@/components/glp1/GLP1DoseAmountSheet';
import { tellIfNotSaved } from '@/components/glp1/tellIfNotSaved';
import { useGLP1ProgramProfile } from '@/data/glp1/useGLP1ProgramProfile';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Subhead } from '@/design-system/typography/Subhead';

/** The amount of the member's dose. It is saved at once, with her treatment. */
export function GLP1DoseSection() {
  const styles = createStyles(useTheme());
  const { profile, setDoseAmount } = useGLP1ProgramProfile();
  // Set by a press on the row and cleared by the sheet's `onClose`. `onSave` does not touch it, so
  // closing after a save is up to the sheet.
  const [isEditing, setIsEditing] = useState(false);
  // Nothing is shown without a profile. This return has to stay below the hooks, which React needs
  // to run in the same order on each render.
  if (!profile) return null;
  const { doseAmount } = profile;
  // A missing amount reads "Not set", both on the row and to a screen reader. The new amount goes
  // to `setDoseAmount`, whose result is handed to `tellIfNotSaved`; `void` marks that nothing here
  // waits for it.
  return (
    <View style={styles.section}>
      <Subhead color="secondary">Dose</Subhead>
      <Body color="tertiary">Update this when your prescribed dose changes.</Body>
      <GlassBorder>
        <OpacityButton
          accessibilityLabel={`Dose, ${doseAmount ?? 'not set'}`}
          buttonId="checkInConfig.editGLP1Dose"
          onPress={() => setIsEditing(true)}
          style={styles.row}>
          <Body color={doseAmount ? 'primary' : 'tertiary'} fontWeight="500" style={styles.amount}>
            {doseAmount ?? 'Not set'}
          </Body>
          <ChevronIcon />
        </OpacityButton>
      </GlassBorder>
      <GLP1DoseAmountSheet
        doseAmount={doseAmount}
        isVisible={isEditing}
        onClose={() => setIsEditing(false)}
        onSave={(amount) => void tellIfNotSaved(setDoseAmount(amount))}
      />
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  section: { gap: spacing.s },
  row: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    flexDirection: 'row',
    minHeight: 56,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
  amount: { flex: 1 },
}));
