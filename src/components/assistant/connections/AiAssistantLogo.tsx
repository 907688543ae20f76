/*
 * Draws an assistant's logo on a square tile with rounded corners, all of it scaled from `size`.
 * Colours and outlines come from `MARKS`; a kind that has no entry there gets a plain icon on the
 * theme's own background.
 */
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import type { AiAssistantKind } from '@/data/assistant/connectableAssistants';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { useTheme } from '@/design-system/theme/useTheme';
import { CLAUDE_PATH, GEMINI_PATH, GROK_PATHS, GROK_VIEW_BOX, OPENAI_PATH } from '@/images/assistantLogos';

interface Mark {
  ground: string;
  color: string;
  /**
   * Each path is also its React key, so no two paths of one mark may be equal.
   */
  paths: string[];
  /**
   * When left out, the paths are drawn in a box of 24 by 24.
   */
  viewBox?: string;
}

/**
 * Partial, because a kind may go without a mark, as `OTHER` does.
 */
const MARKS: Partial<Record<AiAssistantKind, Mark>> = {
  GROK: { ground: '#000000', color: '#FFFFFF', paths: GROK_PATHS, viewBox: GROK_VIEW_BOX },
  CLAUDE: { ground: '#D97757', color: '#FAF9F5', paths: [CLAUDE_PATH] },
  CHATGPT: { ground: '#FFFFFF', color: '#000000', paths: [OPENAI_PATH] },
  GEMINI: { ground: '#FFFFFF', color: '#4C7FE8', paths: [GEMINI_PATH] },
};

/** The mark of an outside assistant on its tile. */
export function AiAssistantLogo({ kind, size = 36 }: { kind: AiAssistantKind; size?: number }) {
  const { colors } = useTheme();
  const mark = MARKS[kind];
  // At the default size of 36 the symbol is 20 wide (20.16 rounded) and the corner radius 10 (9.72
  // rounded); at 60 they are 34 and 16.
  const symbolSize = Math.round(0.56 * size);
  return (
    <View
      style={[
        styles.tile,
        {
          backgroundColor: mark?.ground ?? colors.background.primary,
          borderColor: colors.border,
          borderRadius: Math.round(0.27 * size),
          height: size,
          width: size,
        },
      ]}>
      {mark ? (
        <Svg height={symbolSize} viewBox={mark.viewBox ?? '0 0 24 24'} width={symbolSize}>
          {mark.paths.map((path) => (
            <Path d={path} fill={mark.color} key={path} />
          ))}
        </Svg>
      ) : (
        <TideraIcon color="tertiary" name="more-horiz" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', borderWidth: StyleSheet.hairlineWidth, justifyContent: 'center' },
});
