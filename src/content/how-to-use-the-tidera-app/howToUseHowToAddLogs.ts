/*
 * Walks through logging a meal by photo, in words and by barcode, and through logging something
 * from earlier.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The macro overview links here three times, for photo, own words and package, by section and slug
 * without a heading, so the three point to the same article. Changing the slug would leave those
 * links without a target.
 */
export const howToUseHowToAddLogs: ArticleSource = {
  slug: 'how-to-use-how-to-add-logs',
  title: 'Add a log',
  published: '2023-10-03',
  film: '36222b6f86839f57ff75b44346d5f67bdd650b69f115',
  text: `
Press **+** at the bottom of the screen. It offers all kinds of logs.

## A meal by photo

1. Press **Photo** and take a picture of the whole plate.
2. Press **Save meal**. The foods are found in the background.

## A meal in your own words

1. Press **Describe**, and type or say what you ate. Amounts make it more exact.
2. Press **Save meal**.

## A package

1. Press **Barcode** and hold the camera over the lines.
2. Correct the amount and add the package to your meal.
3. Press **Save**.

## Something from earlier

Press the time on the screen of the log and choose another. Or press the glucose line where it happened, and then the **+** beside the value.
`,
};
