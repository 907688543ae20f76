/** Takes a sample member through the sign-in page. */
export async function signIn(page, email = 'ann@example.com') {
  await page.getByLabel('Email').fill(email);
  await page.getByLabel('Password', { exact: true }).fill('sample-password');
  await page.getByRole('button', { name: 'Sign in' }).click();
}
