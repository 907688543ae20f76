/*
 * Lays out one insight as rows of field name and value, headed by its identifier, with a button
 * that passes the same insight to the previewer screen. The content first loses its empty fields
 * and its own type name, and textOf then turns what is left into text. As memo compares
 * identifiers alone, a parent that renders again with the same identifier does not redraw the
 * card.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { View } from 'react-native';

import type { UserFeed } from '@/data/insights/UserFeed';
import { MiniButton } from '@/design-system/buttons/MiniButton';
import { Card } from '@/design-system/cards/Card';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';

type UserFeedTemplateCardProps = Pick<UserFeed, 'content' | 'identifier'>;

/** Lists within a field are written out. */
const textOf = (value: unknown): string =>
  typeof value === 'string' ? value : JSON.stringify(value, withoutTypeNames, 2);
/**
 * JSON.stringify calls this for each key at every depth and drops a property whose result is
 * undefined, so {"__typename":"A","x":1} is written with x alone.
 */
const withoutTypeNames = (key: string, value: unknown) => (key === '__typename' ? undefined : value);

/** One insight with every field of its content. */
export const UserFeedTemplateCard = memo(
  function UserFeedTemplateCard({ content, identifier }: UserFeedTemplateCardProps) {
    const styles = createStyles(useTheme());
    const { navigate } = useNavigation();
    // Without content only the identifier row is left. Just null and undefined are dropped, so
    // false, 0 and an empty text keep their rows.
    const fields = Object.entries(content ?? {}).filter(
      ([name, value]) => name !== '__typename' && value !== null && value !== undefined,
    );
    return (
      <Card defaultMargin defaultPadding testID="userFeedTemplateCard">
        <View style={styles.fields}>
          {[['identifier', identifier] as const, ...fields].map(([name, value]) => (
            <View key={name}>
              <FootnoteStrong>{name}</FootnoteStrong>
              <Callout color="secondary" selectable>
                {textOf(value)}
              </Callout>
            </View>
          ))}
          <MiniButton
            testID="userFeedTemplateCard.showInsightCard"
            onPress={() => navigate('InsightCardPreviewer', { item: { identifier, content } })}
            title="Show Insight Card"
            type="elevatedLow"
          />
        </View>
      </Card>
    );
  },
  (before, after) => before.identifier === after.identifier,
);

const createStyles = stylesFromTheme(({ spacing }) => ({ fields: { gap: spacing.s } }));
