import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';

import { DevicePlatform } from '@/constants/DevicePlatform';
import type { ScreenNavigation } from '@/navigation/core/routes';

import { getScreenHeaderDefaultOptions } from './getScreenHeaderDefaultOptions';
import { useDefaultStackScreenOptions } from './useDefaultStackScreenOptions';

const LONGEST_TITLE = 30;

/** Android's header does not shorten a long title between its buttons. */
const shorten = (title: string): string =>
  DevicePlatform.isIOS || title.length < LONGEST_TITLE
    ? title
    : `${title.slice(0, LONGEST_TITLE).trimEnd()}…`;

interface HeaderOptions extends NativeStackNavigationOptions {
  /** Shows a close button on a screen with nothing to go back to. */
  shouldFallbackToCloseButton?: boolean;
}

type HeaderOwner = Pick<ScreenNavigation, 'canGoBack' | 'goBack' | 'setOptions'>;

/** Gives the screen its title, its back button and whatever else its header holds. */
export function useNewScreenHeaderStyle(
  title: string,
  options?: HeaderOptions,
  navigation?: HeaderOwner,
): void {
  const ownNavigation = useNavigation<ScreenNavigation>();
  const owner = navigation ?? ownNavigation;
  const defaultStackScreenOptions = useDefaultStackScreenOptions();

  useLayoutEffect(() => {
    const { shouldFallbackToCloseButton, ...others } = options ?? {};
    const { canGoBack, goBack } = owner;
    const header = { title: shorten(title), defaultStackScreenOptions, canGoBack, goBack };
    owner.setOptions({
      ...getScreenHeaderDefaultOptions({ ...header, shouldFallbackToCloseButton }),
      ...others,
    });
  }, [owner, title, options, defaultStackScreenOptions]);
}
