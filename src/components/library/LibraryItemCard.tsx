/*
 * Chooses a card by the item's __type, which also narrows the item to the record that card
 * expects.
 */
import type { LibraryContentItem } from '@/data/library/records/LibraryContentItem';

import { PostCard } from './PostCard';
import { RecipeCard } from './RecipeCard';
import { StoryCard } from './StoryCard';

interface LibraryItemCardProps {
  item: LibraryContentItem;
  showThumbs?: boolean;
  onNavigate?: () => void;
}

/** The card that fits the kind of content. */
export function LibraryItemCard({ item, ...props }: LibraryItemCardProps) {
  switch (item.__type) {
    case 'post':
      return <PostCard post={item} showThumbs={props.showThumbs} />;
    case 'recipe':
      return <RecipeCard {...props} recipe={item} />;
    // Whatever is neither a post nor a recipe is drawn as a story, so a new kind needs its own
    // case above.
    default:
      return <StoryCard {...props} story={item} />;
  }
}
