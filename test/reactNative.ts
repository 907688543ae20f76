/** What data asks of the phone when it runs without React Native. */
export const AppState = { currentState: 'active' };
export const Platform = { OS: 'android' };
export const PixelRatio = { getFontScale: () => 1 };
