/** Takes the member from the tabs back to the welcome page. */
export async function signOut(page) {
  await page.getByRole('button', { name: 'More', exact: true }).click();
  await page.getByText('Manage your app settings').click();
  await page.getByText('Sign Out', { exact: true }).click();
  await page.getByRole('button', { name: 'Yes' }).click();
}
