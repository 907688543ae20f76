/*
 * Shows a recipe as a content card whose press leads to the recipe's own screen. The content goes
 * along in the route parameters, next to the slug and the uuid. The same slug serves the toolbar,
 * both for the member's marks and for the web address that can be shared.
 */
import { useNavigation } from '@react-navigation/native';

import { buildBlogUrl } from '@/components/blog/openBlogInBrowser';
import type { Recipe } from '@/data/library/records/Recipe';
import { PERFORMANCE_MARK, performanceMark } from '@/lib/instrumentation/performanceHelper';
import type { ScreenNavigation } from '@/navigation/core/routes';

import { ContentCard } from './ContentCard';
import { readableName } from './readableName';
import { ToolbarRow } from './ToolbarRow';

interface RecipeCardProps {
  recipe: Recipe;
  showThumbs?: boolean;
  /**
   * Shown unless the caller passes false.
   */
  showRecipeTag?: boolean;
  onNavigate?: () => void;
}

export function RecipeCard({ onNavigate, recipe, showRecipeTag = true, showThumbs }: RecipeCardProps) {
  const navigation = useNavigation<ScreenNavigation>();
  const { content, name, slug, uuid } = recipe;
  return (
    <ContentCard
      author={content.author ? content.author.name : undefined}
      cardId="Library.RecipeCard"
      details={content.meal_type}
      imageUrl={content.images[0]?.filename}
      onPress={() => {
        // The caller's callback runs before the push, and the mark is set after it, directly
        // before the navigation starts.
        onNavigate?.();
        performanceMark(PERFORMANCE_MARK.NAVIGATE_TO_LIBRARY_RECIPE);
        navigation.push('library/recipe-show', {
          storyblokUuid: uuid,
          recipeContent: content,
          recipeSlug: slug,
        });
      }}
      tag={showRecipeTag ? 'Recipe' : undefined}
      title={readableName(name)}
      toolbar={<ToolbarRow link={buildBlogUrl(slug)} showThumbs={showThumbs} slug={slug} />}
    />
  );
}
