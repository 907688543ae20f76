/*
 * Gathers the icon components in one table, built once when the module loads. Those from drawnIcon
 * take the caller's fill first, then the colour given here, then the theme's secondary text. Those
 * from iconOnDisc keep their own colours, so a fill does not change their shapes.
 */
import Feather from '@expo/vector-icons/Feather';

import { palette } from '@/design-system/theme/palette';

import { drawings } from './drawings';
import { drawnIcon } from './drawnIcon';
import { HealthConnectIcon } from './HealthConnectIcon';
import { iconOnDisc } from './iconOnDisc';
import { markIcon } from './markIcon';
import { OpenInBrowser } from './OpenInBrowser';
import { PlusIcon } from './PlusIcon';

/**
 * The two tab colours do not follow the theme. A fill passed to a drawn tab icon wins over them.
 */
const SELECTED = '#4DFFD7';
const UNSELECTED = '#9EA8A9';

/** The app's drawn icons, by the names that screens ask for. */
export const SvgIcon = {
  TodayTabSelected: drawnIcon(drawings.sun, SELECTED),
  TodayTabUnselected: drawnIcon(drawings.sun, UNSELECTED),
  TrendsTabSelected: drawnIcon(drawings.lineChart, SELECTED),
  TrendsTabUnselected: drawnIcon(drawings.lineChart, UNSELECTED),
  LibraryTabIconSelected: drawnIcon(drawings.openBook, SELECTED),
  LibraryTabIconUnselected: drawnIcon(drawings.openBook, UNSELECTED),
  // The two Labs icons come from a font and take no props, so a fill, height or width passed to
  // them has no effect.
  LabsTabIconSelected: () => <Feather name="sliders" size={24} color={SELECTED} />,
  LabsTabIconUnselected: () => <Feather name="sliders" size={24} color={UNSELECTED} />,
  MoreTabIconSelected: drawnIcon(drawings.threeDots, SELECTED),
  MoreTabIconUnselected: drawnIcon(drawings.threeDots, UNSELECTED),
  PlusIcon,

  // Markers on charts
  SleepDark: drawnIcon(drawings.moon),
  WakeDark: drawnIcon(drawings.sunrise),
  AnomalyDark: drawnIcon(drawings.steepPeak),
  DayReview: drawnIcon(drawings.pageWithTick),
  NoteDark: drawnIcon(drawings.pencil),
  Insight: iconOnDisc(drawings.bulb, palette.yellow[100]),
  InsightGrey: iconOnDisc(drawings.bulb, palette.gray[200]),
  Lifestyle: iconOnDisc(drawings.leaf, palette.green[100]),

  Sun: drawnIcon(drawings.sun),
  Heart: drawnIcon(drawings.heart),
  HeartFilled: drawnIcon(drawings.filledHeart),
  Image: drawnIcon(drawings.picture),
  OpenInBrowser,
  HealthConnectIcon,
  TideraLogo: markIcon(),
  TideraLogoWhite: markIcon('#FFFFFF'),
  TideraReferralIcon: drawnIcon(drawings.twoPeopleAndPlus),
};
