/*
 * Lays the icons, log pictures, logo and large pictures out in named groups, so that they can be
 * compared by eye. IconsGallery takes the text colours and the choice of logo from the theme,
 * while Marker reads the theme for itself to colour a disc and the icon on it. Icons come from
 * SvgIcon and the glyph components, pictures straight from their imports.
 */
import { Image, View } from 'react-native';

import { Sample } from '@/design-system/gallery/Sample';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import blackLogo from '@/images/brand/tidera-logo-primary-black.png';
import whiteLogo from '@/images/brand/tidera-logo-primary-white.png';
import heart from '@/images/heart.png';
import balcony from '@/images/learn-more/balcony.jpg';
import dietitian from '@/images/learn-more/dietitian.jpg';
import jogging from '@/images/learn-more/jogging.jpg';
import meal from '@/images/learn-more/meal.jpg';
import pool from '@/images/learn-more/pool.jpg';
import lifestyle from '@/images/lifestyle.png';
import mindful from '@/images/mindful.png';
import pencil from '@/images/pencil_icon.png';
import plate from '@/images/plate.png';
import flower from '@/images/reproductive_flower.png';
import sleep from '@/images/sleep_icon.png';
import water from '@/images/water.png';
import welcome from '@/images/welcome.jpg';

import { SvgIcon } from './SvgIcon';
import { TideraIcon } from './TideraIcon';
import { TwoSparklesIcon } from './TwoSparklesIcon';

/**
 * Shown as text at the top of the gallery. Nothing enforces it: the widths and round ends are set
 * in DrawnShapes, the grid in IconFrame, and the free space in the paths themselves.
 */
const RULES =
  'One family, made to stand beside the Material glyphs. A grid of 24 by 24 with 2 free on each side. Solid ' +
  'shapes; single lines and gaps 2 wide, with round ends and joins; outer corners of radius 2. One colour, no ' +
  'gradient, no shadow. Chart markers are seen at 15 points: three shapes at most.';

/**
 * The order here is the order on screen. Each source is also part of a key, so a picture may stand
 * in the list only once. The whole row is drawn at 20 and then again at 48.
 */
const LOG_ICONS = [heart, plate, pencil, sleep, water, mindful, lifestyle, flower];
/**
 * These too are keyed by their source and must differ. Each fills a frame of 90 by 195 and, as no
 * resizeMode is given, is cropped rather than squeezed.
 */
const SCREEN_PICTURES = [welcome, dietitian, balcony, jogging, meal, pool];

/** A chart's marker on its disc. */
function Marker({ icon: Icon }: { icon: (typeof SvgIcon)['Insight'] }) {
  // Disc and icon take opposite colours: the icon has the screen's background colour, so it looks
  // cut out of the disc. Insight, InsightGrey and Lifestyle bring their own ground and colours,
  // and the fill given here does not change them.
  const { colors, dark } = useTheme();
  // The radius is half of 22, which makes a circle. An icon of 15.3 leaves 3.35 free on each side,
  // and its lines, 2 wide on the grid of 24, come out about 1.3 wide.
  return (
    <View
      style={{
        alignItems: 'center',
        backgroundColor: dark ? colors.text.primary : colors.text.interactive,
        borderRadius: 11,
        height: 22,
        justifyContent: 'center',
        width: 22,
      }}>
      <Icon fill={colors.background.primary} height={15.3} width={15.3} />
    </View>
  );
}

/**
 * Returns a fragment, so the space between the samples is left to the parent.
 */
export function IconsGallery() {
  const { colors, dark } = useTheme();
  // Drawn tab icons get interactive when chosen and tertiary when not, in place of their fixed
  // colours. The Library and Labs ones are shown without a fill and so keep the fixed colours.
  const { interactive, primary, tertiary } = colors.text;
  // Used twice: on discs through Marker, then bare at the frame's own 24, where those from
  // drawnIcon fall back to the secondary text colour. The list never changes its order, so the
  // index will do as a key.
  const markers = [
    SvgIcon.SleepDark,
    SvgIcon.WakeDark,
    SvgIcon.AnomalyDark,
    SvgIcon.DayReview,
    SvgIcon.NoteDark,
    SvgIcon.Insight,
    SvgIcon.InsightGrey,
    SvgIcon.Lifestyle,
  ];
  // The empty onPress keeps the browser button from leading anywhere. The white mark stands on a
  // dark ground of its own, so that it also shows in a light theme.
  return (
    <>
      <Footnote color="secondary">{RULES}</Footnote>
      <Sample name="tabs, chosen and not; the plus and the assistant's sparkles" row>
        <SvgIcon.TodayTabSelected fill={interactive} />
        <SvgIcon.TrendsTabSelected fill={interactive} />
        <SvgIcon.MoreTabIconSelected fill={interactive} />
        <SvgIcon.LibraryTabIconSelected />
        <SvgIcon.LabsTabIconSelected />
        <SvgIcon.TodayTabUnselected fill={tertiary} />
        <SvgIcon.TrendsTabUnselected fill={tertiary} />
        <SvgIcon.MoreTabIconUnselected fill={tertiary} />
        <SvgIcon.LibraryTabIconUnselected />
        <SvgIcon.LabsTabIconUnselected />
        <SvgIcon.PlusIcon color={primary} />
        <TwoSparklesIcon fill={primary} />
      </Sample>
      <Sample name="markers on a chart, and at 24" row>
        {markers.map((icon, index) => (
          <Marker icon={icon} key={index} />
        ))}
        {markers.map((Icon, index) => (
          <Icon key={index} />
        ))}
      </Sample>
      <Sample name="beside Material glyphs" row>
        <SvgIcon.Sun />
        <TideraIcon name="bedtime" />
        <SvgIcon.Heart />
        <SvgIcon.HeartFilled />
        <TideraIcon name="favorite" />
        <SvgIcon.Image />
        <TideraIcon name="photo-camera" />
        <SvgIcon.OpenInBrowser onPress={() => {}} />
        <TideraIcon name="share" />
        <SvgIcon.HealthConnectIcon />
      </Sample>
      <Sample name="invitation at 44 and 96; the mark at its own size and at 50" row>
        <SvgIcon.TideraReferralIcon height={44} width={44} />
        <SvgIcon.TideraReferralIcon height={96} width={96} />
        <SvgIcon.TideraLogo />
        <View style={{ backgroundColor: '#13171B' }}>
          <SvgIcon.TideraLogoWhite height={50} width={50} />
        </View>
      </Sample>
      <Sample name="logs at 20 and 48" row>
        {[20, 48].map((side) =>
          LOG_ICONS.map((source) => (
            <Image key={`${side} ${source}`} source={source} style={{ height: side, width: side }} />
          )),
        )}
      </Sample>
      <Sample name="the brand">
        <Image
          resizeMode="contain"
          source={dark ? whiteLogo : blackLogo}
          style={{ height: 38, width: 236 }}
        />
      </Sample>
      <Sample name="behind whole screens" row>
        {SCREEN_PICTURES.map((source) => (
          <Image key={source} source={source} style={{ borderRadius: 8, height: 195, width: 90 }} />
        ))}
      </Sample>
    </>
  );
}
