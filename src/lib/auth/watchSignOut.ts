let signOuts = 0;

/** Tells later whether the member of now is still the one signed in, so that a late answer can be dropped. */
export function watchSignOut(): () => boolean {
  const before = signOuts;
  return () => signOuts === before;
}

export function markSignOut(): void {
  signOuts++;
}
