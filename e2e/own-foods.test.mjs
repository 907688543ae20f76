/*
 * Builds one thing on top of another: a food of 400 calories, a recipe of four servings with that
 * food in it, and a meal with the recipe. Each step needs what the one before it has saved, and
 * the calories at the end show whether the amounts were carried through.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { dismissAlarms } from './dismissAlarms.mjs';
import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';

const app = await openApp();
after(app.close);
const { errors, page } = app;

test('a member makes a food, cooks a recipe with it and puts the recipe in a meal', async () => {
  // Drops matches that are in the document but hidden, since an action on a locator with several
  // matches throws. Where more than one visible match can remain, last() picks one.
  const shown = (locator) => locator.filter({ visible: true });
  const field = (name) => page.getByRole('textbox', { name, exact: true });
  const save = () => page.getByTestId('save-new-custom-food-item-button').click();

  await signIn(page);
  await dismissAlarms(page);
  await page.getByTestId('Logging-tab').click();
  await shown(page.getByTestId(/searchButton/)).click();
  await page.getByRole('tab', { name: 'Custom' }).click();
  await page.getByTestId('CustomFoods.CreateNewFoodButton').click();
  await field('Food name').fill('Chestnut flour');
  await field('Calories (energy)').fill('400');
  await save();
  await shown(page.getByText('Chestnut flour')).waitFor();

  await shown(page.getByText('Recipes', { exact: true })).click();
  await page.getByTestId('CustomFoods.CreateNewRecipeButton').click();
  await field('Recipe name').fill('Chestnut pancakes');
  await field('Number of servings').fill('4');
  await page.getByTestId('NewRecipeForm.AddIngredientsButton').click();
  await page.getByRole('tab', { name: 'Custom' }).last().click();
  await shown(page.getByText('Foods', { exact: true }))
    .last()
    .click();
  await shown(page.getByRole('button', { name: 'Add Chestnut flour', exact: true }))
    .last()
    .click();
  await page.getByText('Done', { exact: true }).click();
  await save();

  await shown(page.getByRole('button', { name: 'Add Chestnut pancakes', exact: true })).click();
  // The food's 400 calories shared among 4 servings: 400 / 4 = 100.
  await shown(page.getByLabel(/^100 calories/)).waitFor();
  assert.deepEqual(errors, []);
});
