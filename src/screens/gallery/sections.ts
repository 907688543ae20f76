import type { ComponentType } from 'react';

import { AnswersGallery } from '@/components/assistant/cards/answers.gallery';
import { AiMealsGallery } from '@/components/food/aiMeals.gallery';
import { FoodItemsGallery } from '@/components/food/foodItems.gallery';
import { MacrosGallery } from '@/components/food/macros.gallery';
import { GlucoseLineGallery } from '@/components/glucose-line/glucoseLine.gallery';
import { ChartsGallery } from '@/components/glucose/charts.gallery';
import { GlucoseChartGallery } from '@/components/glucose/glucoseChart.gallery';
import { HabitConfigurationGallery } from '@/components/habits/habitConfiguration.gallery';
import { HabitPreviewsGallery } from '@/components/habits/preview/habitPreviews.gallery';
import { LabsGallery } from '@/components/labs/labs.gallery';
import { SetUpGallery } from '@/components/onboarding-tasks/setUp.gallery';
import { IntakeGallery } from '@/components/programs/intake.gallery';
import { EntryCardsGallery } from '@/components/zones/entryCards.gallery';
import { ZonesGallery } from '@/components/zones/zones.gallery';
import { BadgesGallery } from '@/design-system/badges/badges.gallery';
import { ButtonsGallery } from '@/design-system/buttons/buttons.gallery';
import { TideraButtonGallery } from '@/design-system/buttons/TideraButton.gallery';
import { CardsGallery } from '@/design-system/cards/cards.gallery';
import { ContrastGallery } from '@/design-system/contrast/contrast.gallery';
import { IconsGallery } from '@/design-system/icons/icons.gallery';
import { ControlsGallery } from '@/design-system/inputs/controls.gallery';
import { InputsGallery } from '@/design-system/inputs/inputs.gallery';
import { BackendErrorsGallery } from '@/design-system/layout/BackendErrors.gallery';
import { LayoutGallery } from '@/design-system/layout/layout.gallery';
import { LoadedGallery } from '@/design-system/layout/Loaded.gallery';
import { ScreenNoticeGallery } from '@/design-system/layout/ScreenNotice.gallery';
import { ListsGallery } from '@/design-system/lists/lists.gallery';
import { PagersGallery } from '@/design-system/pagers/pagers.gallery';
import { SettingsGallery } from '@/design-system/settings/settings.gallery';
import { SheetsGallery } from '@/design-system/sheets/sheets.gallery';
import { SkeletonGallery } from '@/design-system/skeleton/Skeleton.gallery';
import { ToastGallery } from '@/design-system/toast/toast.gallery';
import { TypographyGallery } from '@/design-system/typography/typography.gallery';

/** Every shared piece. Who adds one adds its samples here. */
export const SECTIONS: Record<string, ComponentType> = {
  Typography: TypographyGallery,
  'Main button': TideraButtonGallery,
  'Other buttons': ButtonsGallery,
  Cards: CardsGallery,
  Lists: ListsGallery,
  Settings: SettingsGallery,
  Layout: LayoutGallery,
  Badges: BadgesGallery,
  'Lab results': LabsGallery,
  Icons: IconsGallery,
  'Text fields': InputsGallery,
  'Empty and failed': ScreenNoticeGallery,
  'What loads': LoadedGallery,
  Toasts: ToastGallery,
  Errors: BackendErrorsGallery,
  Skeletons: SkeletonGallery,
  Macros: MacrosGallery,
  Foods: FoodItemsGallery,
  'Habits of food': HabitPreviewsGallery,
  'Target of a habit': HabitConfigurationGallery,
  'Weight and activity': IntakeGallery,
  'Meals by AI': AiMealsGallery,
  'Scores and logs': ZonesGallery,
  'Cards of logs': EntryCardsGallery,
  'Answers of the assistant': AnswersGallery,
  'Set-up screens': SetUpGallery,
  Charts: ChartsGallery,
  'Glucose chart': GlucoseChartGallery,
  'Invented glucose': GlucoseLineGallery,
  Contrast: ContrastGallery,
  Controls: ControlsGallery,
  Sheets: SheetsGallery,
  Pagers: PagersGallery,
};
