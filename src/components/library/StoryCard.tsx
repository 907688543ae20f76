/*
 * Shows a story as a content card and opens it by its slug. The line of details joins the type and
 * the publishing date, and empty parts are filtered out first, so a story without a date shows its
 * type with no dangling bullet.
 */
import { useNavigation } from '@react-navigation/native';

import type { LearnArticle } from '@/data/library/records/LearnArticle';
import type { ScreenNavigation } from '@/navigation/core/routes';

import { ContentCard } from './ContentCard';
import { libraryFormatDate } from './libraryFormatDate';
import { readableName } from './readableName';
import { ToolbarRow } from './ToolbarRow';

interface StoryCardProps {
  story: LearnArticle;
  showThumbs?: boolean;
  /** Runs before the story opens, so that a sheet can close. */
  onNavigate?: () => void;
}

/** An article, a lesson or a piece of news. */
export function StoryCard({ onNavigate, showThumbs, story }: StoryCardProps) {
  const navigation = useNavigation<ScreenNavigation>();
  const { image, type } = story.content;
  return (
    <ContentCard
      cardId="Library.StoryCard"
      details={[type, libraryFormatDate(story.published_at)].filter(Boolean).join(' • ')}
      imageUrl={image.filename}
      onPress={() => {
        // Must come before the push, as the prop promises; after it, the sheet would still be open
        // when navigation starts.
        onNavigate?.();
        navigation.push('library/story-show', { slug: story.slug });
      }}
      title={readableName(story.name)}
      toolbar={<ToolbarRow showThumbs={showThumbs} slug={story.slug} />}
    />
  );
}
