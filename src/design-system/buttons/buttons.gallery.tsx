/*
 * Lays out many of the folder's buttons in named samples, so that their looks can be compared on
 * one screen. Glass circles, text buttons, the older picture button, glyphs and camera buttons are
 * written out one by one, while the small buttons are generated from the MINI list. Disabled and
 * inverted looks come from ordinary props; the held look comes from wrapping a button in Held.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';

import { Held } from '@/design-system/gallery/Held';
import { Sample } from '@/design-system/gallery/Sample';
import { useTheme } from '@/design-system/theme/useTheme';
import plate from '@/images/plate.png';

import { BackButton } from './BackButton';
import { Button } from './Button';
import { CameraFlashButton } from './CameraFlashButton';
import { CameraFlipButton } from './CameraFlipButton';
import { CardCloseButton } from './CardCloseButton';
import { ChevronLeftButton } from './ChevronLeftButton';
import { ChevronRightButton } from './ChevronRightButton';
import { CloseButton } from './CloseButton';
import { GlassBackButton } from './GlassBackButton';
import { GlassCloseButton } from './GlassCloseButton';
import { HelpButton } from './HelpButton';
import { IconOpacityButton } from './IconOpacityButton';
import { InfoButton } from './InfoButton';
import { InlineButtonWithChevron } from './InlineButtonWithChevron';
import { InlineTextButton } from './InlineTextButton';
import { MiniButton } from './MiniButton';
import { PlusButton } from './PlusButton';
import { ShareButton } from './ShareButton';

/**
 * One shared handler that does nothing, so a press in the gallery opens no screen and stores
 * nothing.
 */
const press = () => {};
/**
 * as const keeps the names as literals, which MiniButton's type prop needs; a plain array would
 * widen to string[] and fail to compile. The list is kept by hand, so a type added in
 * miniButtonColors shows up here only when its name is added too.
 */
const MINI = ['high', 'medium', 'active', 'inactive', 'low', 'elevatedLow', 'lowest'] as const;

/**
 * The ids given here start with "gallery." and differ from one another, so two samples of the same
 * component, such as the resting and the held one, can still be told apart; keep that when adding
 * a sample. The small buttons have none, because their props leave the id out.
 */
export function ButtonsGallery() {
  // Needed for the dimmed text sample: InlineTextButton keeps its colour when enabled is false, so
  // the tertiary colour is passed by hand. InlineButtonWithChevron changes colour by itself and
  // needs no such help.
  const { text } = useTheme().colors;
  // Each name in MINI gives one row of three buttons, so seven names make 21. The name is also the
  // React key of its row and must stay unique in the list.
  return (
    <>
      <Sample name="glass circles; the last one held" row>
        <GlassBackButton buttonId="gallery.glassBack" onPress={press} />
        <GlassCloseButton buttonId="gallery.glassClose" onPress={press} />
        <Held>
          <GlassCloseButton buttonId="gallery.glassHeld" onPress={press} />
        </Held>
      </Sample>
      <Sample name="texts: at rest, held, dimmed" row>
        <InlineTextButton buttonId="gallery.inline" label="Skip" onPress={press} />
        <Held>
          <InlineTextButton buttonId="gallery.inlineHeld" label="Skip" onPress={press} />
        </Held>
        <InlineTextButton
          buttonId="gallery.inlineDimmed"
          color={text.tertiary}
          enabled={false}
          label="Skip"
          onPress={press}
        />
      </Sample>
      <Sample name="texts with a chevron: at rest, held, disabled, back, down" row>
        <InlineButtonWithChevron buttonId="gallery.chevron" label="See all" onPress={press} />
        <Held>
          <InlineButtonWithChevron buttonId="gallery.chevronHeld" label="See all" onPress={press} />
        </Held>
        <InlineButtonWithChevron
          buttonId="gallery.chevronDisabled"
          enabled={false}
          label="See all"
          onPress={press}
        />
        <InlineButtonWithChevron buttonId="gallery.chevronLeft" label="Meals" onPress={press} showOnLeft />
        <InlineButtonWithChevron
          buttonId="gallery.chevronDown"
          chevronName="expand-more"
          label="Show more"
          onPress={press}
        />
      </Sample>
      <Sample name="an older one, with a picture">
        <Button iconSrc={plate} onPress={press}>
          Log a meal
        </Button>
      </Sample>
      <Sample name="glyphs" row style={{ gap: 20 }}>
        <BackButton buttonId="gallery.back" onPress={press} />
        <CloseButton buttonId="gallery.close" onPress={press} />
        <CloseButton buttonId="gallery.closeCircle" onPress={press} useCircleVariation />
        <CardCloseButton buttonId="gallery.closeCard" onPress={press} />
        <ChevronLeftButton buttonId="gallery.previous" onPress={press} />
        <ChevronRightButton buttonId="gallery.next" onPress={press} />
        <InfoButton buttonId="gallery.info" iconProps={{ size: 16 }} onPress={press} />
        <HelpButton buttonId="gallery.help" onPress={press} />
        <ShareButton buttonId="gallery.share" onPress={press} />
        <PlusButton buttonId="gallery.plus" onPress={press} />
        <IconOpacityButton buttonId="gallery.check" name="check" onPress={press} />
        <IconOpacityButton
          buttonId="gallery.magnify"
          IconComponentFunction={MaterialCommunityIcons}
          name="magnify"
          onPress={press}
        />
        <ChevronRightButton buttonId="gallery.disabledNext" disabled onPress={press} />
        <IconOpacityButton buttonId="gallery.disabledIcon" disabled name="check" onPress={press} />
      </Sample>
      <Sample name="over the camera's picture; the torch is on" row>
        <CameraFlipButton buttonId="gallery.flip" onPress={press} />
        <CameraFlashButton buttonId="gallery.flash" onPress={press} />
        <CameraFlashButton buttonId="gallery.flashOn" invert onPress={press} />
      </Sample>
      {MINI.map((type) => (
        <Sample key={type} name={`small, ${type}: at rest, held, disabled`} row>
          <MiniButton onPress={press} title="Try again" type={type} />
          <Held>
            <MiniButton onPress={press} title="Try again" type={type} />
          </Held>
          <MiniButton disabled onPress={press} title="Try again" type={type} />
        </Sample>
      ))}
    </>
  );
}
