/** Ann's sensor can have alarmed her today, at any moment of a test. */
export async function dismissAlarms(page) {
  const alarm = page.getByRole('alertdialog', { name: 'Dexcom Alerts' });
  await page.addLocatorHandler(alarm, () => alarm.getByRole('button', { name: 'Dismiss' }).click());
}
