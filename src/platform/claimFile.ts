/** On a phone the app is the only one that opens its database. */
export async function claimFile(_name: string): Promise<void> {}
