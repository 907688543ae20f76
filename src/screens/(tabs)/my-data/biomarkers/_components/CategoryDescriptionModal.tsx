/*
 * Shows a category's name and description in an ExplanationSheet. Visibility and the close
 * callback pass straight through, so the parent owns the open state; a missing or empty
 * description gives way to a fixed sentence.
 */
import { ExplanationSheet } from '@/components/labs/ExplanationSheet';
import { Body } from '@/design-system/typography/Body';

interface CategoryDescriptionModalProps {
  isVisible: boolean;
  onClose: () => void;
  categoryName: string;
  categoryDescription?: string;
}

export const CategoryDescriptionModal = ({
  categoryName,
  categoryDescription,
  ...sheet
}: CategoryDescriptionModalProps) => (
  <ExplanationSheet {...sheet} closeButtonId="category-description-close" title={categoryName}>
    <Body color="secondary">{categoryDescription || 'No description available for this category.'}</Body>
  </ExplanationSheet>
);
