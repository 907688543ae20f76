/*
 * Shows a one-line offer that opens the dietitian screen, next to a button that hides it. The
 * hidden flag is persisted, so closing lasts beyond this mount; following the link leaves the flag
 * alone and the banner in place.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { Layout } from '@/constants/Layout';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { Footnote } from '@/design-system/typography/Footnote';
import { usePersistedBoolean } from '@/lib/persisted-state/usePersistedBoolean';

import { StatusBanner } from './StatusBanner';

const LARGEST_TEXT = 1.1;
/**
 * Chosen once, when the module loads: a screen 374 wide gets the short text, one 375 wide the long
 * one.
 */
const OFFER =
  Layout.screen.width < 375 ? 'Get access to a dietitian.' : 'Get direct access to a registered dietitian.';

/** Leads to the dietitian until the member closes it. */
export function DietitianBanner() {
  const { navigate } = useNavigation();
  const [isHidden, setIsHidden] = usePersistedBoolean('@dietitian_banner_hidden');
  // Stands below the hooks, which must run in the same order on each render.
  if (isHidden) return null;
  // With initial: false the More tab keeps its own first screen beneath DietitianHome, so that
  // going back leads there.
  return (
    <StatusBanner icon="auto-awesome" isOffer>
      <OpacityButton
        buttonId="dietitianBanner.learnMore"
        containerStyle={styles.offer}
        onPress={() => navigate('MoreTab', { screen: 'DietitianHome', initial: false })}>
        <Footnote
          adjustsFontSizeToFit
          color="secondary"
          maxFontSizeMultiplier={LARGEST_TEXT}
          numberOfLines={1}>
          {OFFER}{' '}
          <Footnote color="secondary" maxFontSizeMultiplier={LARGEST_TEXT} style={styles.link}>
            Learn More
          </Footnote>
        </Footnote>
      </OpacityButton>
      <CloseButton buttonId="dietitianBanner.hideButton" onPress={() => setIsHidden(true)} />
    </StatusBanner>
  );
}

const styles = StyleSheet.create({ offer: { flex: 1 }, link: { textDecorationLine: 'underline' } });
