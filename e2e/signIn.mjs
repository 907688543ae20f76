/** Takes a sample member from the welcome page into the app. */
export async function signIn(page, email = 'ann@example.com') {
  const button = page.getByRole('button', { name: 'Sign In' });
  await button.click();
  await page.getByLabel('Email').fill(email);
  await page.getByLabel('Password', { exact: true }).fill('sample-password');
  await button.click();
  // Only members who are still to be set up are asked.
  if (['ben@example.com', 'dana@example.com'].includes(email))
    await page.getByText('I understand and agree').click();
}
