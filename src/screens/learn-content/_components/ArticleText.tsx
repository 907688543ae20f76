/*
 * Turns the HTML of an article into native views and reports their height after layout. Fixed tag
 * styles, element models and renderers stand at module level, while what depends on the theme or
 * the link handler is memoized in the component, so these props keep their identity between
 * renders. Pressed links go to openLink, and iframes become web pages within the text.
 */
import {
  type CustomBlockRenderer,
  HTMLContentModel,
  HTMLElementModel,
  type MixedStyleDeclaration,
  RenderHTML,
} from '@native-html/render';
import { useMemo } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { useOpenLink } from '@/components/assistant/useOpenLink';
import { APP_FONT_FAMILY } from '@/constants/app';
import { Layout } from '@/constants/Layout';
import { useTheme } from '@/design-system/theme/useTheme';
import { WebPage } from '@/platform/WebPage';

/**
 * Caps the width of embedded content: a text 358 wide allows 358, one 700 wide allows 500.
 */
const LARGEST_EMBED = 500;
/**
 * RenderHTML uses only font families that it is told of, so the family in baseStyle has to be
 * listed here.
 */
const FONTS = [APP_FONT_FAMILY];

/**
 * The default top margin serves h1 to h3; the smaller headings pass 12.
 */
const heading = (
  fontSize: number,
  fontWeight: MixedStyleDeclaration['fontWeight'],
  lineHeight: number,
  marginTop = 16,
): MixedStyleDeclaration => ({ fontSize, fontWeight, lineHeight, marginTop, marginBottom: 8 });

const TAG_STYLES: Readonly<Record<string, MixedStyleDeclaration>> = {
  h1: heading(24, '800', 30),
  h2: heading(22, '700', 27),
  h3: heading(18, '700', 24),
  h4: heading(18, '600', 22, 12),
  h5: heading(17, '500', 20, 12),
  h6: heading(17, '400', 20, 12),
  p: { marginBottom: 8, marginTop: 8 },
  ul: { marginBottom: 0, marginTop: 0 },
  ol: { marginBottom: 0, marginTop: 0 },
  b: { fontWeight: '800' },
  u: { textDecorationLine: 'none' },
  category: { fontWeight: '700' },
};

/** What stands in an article beside the usual elements of a page. */
const ELEMENTS = {
  category: HTMLElementModel.fromCustomModel({
    tagName: 'category',
    contentModel: HTMLContentModel.block,
  }),
  iframe: HTMLElementModel.fromCustomModel({ tagName: 'iframe', contentModel: HTMLContentModel.block }),
};

/** A film within the text. */
const EmbeddedPage: CustomBlockRenderer = ({ tnode: { attributes } }) => (
  <View style={{ height: Number(attributes.height) || 200, marginVertical: 8 }}>
    <WebPage allowsFullscreenVideo source={{ uri: attributes.src ?? '' }} />
  </View>
);
/**
 * Keyed by tag name, and dependent on the iframe model in ELEMENTS. A height attribute of "315"
 * gives 315, while "50%" or a missing one becomes NaN and falls back to 200.
 */
const RENDERERS = { iframe: EmbeddedPage };

interface ArticleTextProps {
  html: string;
  prefersLightTheme: boolean;
  /** Gives the height of the text. */
  onDrawn: (height: number) => void;
}

/** The body of an article, drawn from its page. */
export function ArticleText({ html, onDrawn, prefersLightTheme }: ArticleTextProps) {
  const { colors } = useTheme();
  const openLink = useOpenLink();
  const { width } = useWindowDimensions();
  // The same swap as in Article, so the ground of the text matches the screen around it. The link
  // colour changes along with it.
  const [ink, ground, link] = prefersLightTheme
    ? [colors.background.primary, colors.text.primary, colors.primary]
    : [colors.text.primary, colors.background.primary, colors.text.interactive];
  // The style for links is added here and not in TAG_STYLES because its colour depends on the
  // theme.
  const looks = useMemo(
    () => ({
      baseStyle: {
        backgroundColor: ground,
        color: ink,
        fontFamily: APP_FONT_FAMILY,
        fontSize: 16,
        fontWeight: '500' as const,
        lineHeight: 23,
      },
      tagsStyles: {
        ...TAG_STYLES,
        a: { color: link, fontWeight: '700' as const, textDecorationLine: 'none' as const },
      },
    }),
    [ground, ink, link],
  );
  // List markers are styled apart from the text, so they need the ink colour as well.
  const renderersProps = useMemo(
    () => ({
      a: { onPress: (_: unknown, href: string) => openLink(href) },
      ul: {
        markerBoxStyle: { paddingRight: 8, paddingTop: 10 },
        markerTextStyle: { color: ink, fontSize: 18, fontWeight: '700' as const, lineHeight: 21 },
      },
      ol: {
        markerBoxStyle: { alignItems: 'flex-end' as const, paddingRight: 4, paddingTop: 8, width: 30 },
        markerTextStyle: { color: ink, fontSize: 16, fontWeight: '500' as const, lineHeight: 23 },
      },
    }),
    [ink, openLink],
  );
  // A new source object would make RenderHTML parse the page again, so it is kept until html
  // changes.
  const source = useMemo(() => ({ html }), [html]);
  // onLayout fires again when the height changes, so onDrawn can be called several times.
  // contentWidth takes off the padding that Article puts on both sides: a window of 390 with a
  // padding of 16 leaves 358. The two have to change together.
  return (
    <View onLayout={({ nativeEvent }) => onDrawn(nativeEvent.layout.height)}>
      <RenderHTML
        {...looks}
        computeEmbeddedMaxWidth={(contentWidth) => Math.min(contentWidth, LARGEST_EMBED)}
        contentWidth={width - 2 * Layout.padding.screenHorizontal}
        customHTMLElementModels={ELEMENTS}
        renderers={RENDERERS}
        renderersProps={renderersProps}
        source={source}
        systemFonts={FONTS}
      />
    </View>
  );
}
