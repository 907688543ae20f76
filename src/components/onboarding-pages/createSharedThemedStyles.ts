import { DevicePlatform } from '@/constants/DevicePlatform';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';

/** How the pages of a set-up place their texts and buttons. */
export const createSharedThemedStyles = stylesFromTheme(({ colors }) => ({
  title: { textAlign: 'center' },
  body: { fontSize: 19, textAlign: 'center' },
  primaryButton: { alignSelf: 'center' },
  primaryButtonText: { color: colors.black, paddingHorizontal: 30 },
  secondaryButton: { marginTop: 16 },
  secondaryButtonText: { color: colors.white, fontSize: 17, fontWeight: '600' },
  buttonRow: {
    flexDirection: DevicePlatform.shouldHandleEnlargedText ? 'column' : 'row',
    justifyContent: 'space-between',
  },
}));
