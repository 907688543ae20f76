/** Shows the number on the app's icon, where the browser has put one on the home screen. */
export async function setAppBadge(count: number): Promise<void> {
  await navigator.setAppBadge?.(count);
}
