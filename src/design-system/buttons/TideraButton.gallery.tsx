/*
 * Shows TideraButton in its variants side by side. The first group goes through the types, each
 * with a large button and medium ones held, disabled and selected; the second goes through the
 * sizes with no icon, a left one, a right one and an icon alone. The last sample shows how an
 * overlong title fits beside an icon.
 */
import { Held } from '@/design-system/gallery/Held';
import { Sample } from '@/design-system/gallery/Sample';
import { TideraIcon } from '@/design-system/icons/TideraIcon';

import type { ButtonType } from './buttonColors';
import type { ButtonSize } from './buttonSizes';
import { TideraButton, type TideraButtonProps } from './TideraButton';

/**
 * A misspelt name fails to compile, but a new type appears in the gallery only once it is added
 * here by hand.
 */
const TYPES: ButtonType[] = ['filled', 'tinted', 'grey', 'negative', 'white'];
const SIZES: ButtonSize[] = ['large', 'medium', 'medium-compact', 'small', 'tiny'];

const press = () => {};
/**
 * The button passes its text colour in style, so the icon has to hand it on to match the title.
 */
const renderAdd: TideraButtonProps['renderLeftComponent'] = ({ style }) => (
  <TideraIcon name="add" style={style} />
);
const renderNext: TideraButtonProps['renderRightComponent'] = ({ style }) => (
  <TideraIcon name="arrow-forward" style={style} />
);

export const TideraButtonGallery = () => (
  <>
    {TYPES.map((type) => (
      <Sample key={type} name={type}>
        <TideraButton buttonId={`gallery.${type}`} onPress={press} title="Save meal" type={type} />
        <Sample name="held, disabled, selected" row>
          <Held>
            <TideraButton onPress={press} size="medium" title="Held" type={type} />
          </Held>
          <TideraButton disabled onPress={press} size="medium" title="Disabled" type={type} />
          <TideraButton onPress={press} selected size="medium" title="Selected" type={type} />
        </Sample>
      </Sample>
    ))}
    {SIZES.map((size) => (
      <Sample key={size} name={size} row>
        <TideraButton buttonId={`gallery.${size}`} onPress={press} size={size} title="Next" />
        <TideraButton
          buttonId={`gallery.${size}.left`}
          onPress={press}
          renderLeftComponent={renderAdd}
          size={size}
          title="Add"
        />
        <TideraButton
          buttonId={`gallery.${size}.right`}
          onPress={press}
          renderRightComponent={renderNext}
          size={size}
          title="Next"
        />
        <TideraButton
          accessibilityLabel="Add"
          buttonId={`gallery.${size}.icon`}
          onPress={press}
          renderLeftComponent={renderAdd}
          size={size}
          type="grey"
        />
      </Sample>
    ))}
    <Sample name="a title that is too long">
      <TideraButton
        onPress={press}
        renderLeftComponent={renderAdd}
        title="Add grilled salmon with lemon, wild rice and two kinds of beans to the meal that you logged at noon"
      />
    </Sample>
  </>
);
