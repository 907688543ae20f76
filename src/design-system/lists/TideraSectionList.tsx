/*
 * Wraps React Native's SectionList so that its content takes card padding on request and ends
 * clear of the floating tab bar. The order of the styles decides: card padding, then the caller's
 * style, then the bar's height, which when above zero takes the place of an earlier paddingBottom.
 * The remaining props come last and win over the shared indicator settings.
 */
import type { Ref } from 'react';
import { type DefaultSectionT, SectionList, type SectionListProps } from 'react-native';

import { createCardStyles } from '@/design-system/cards/createCardStyles';
import { tideraScrollViewIndicatorProps } from '@/design-system/layout/tideraScrollViewIndicatorProps';
import { useTheme } from '@/design-system/theme/useTheme';
import { useFloatingTabBarHeight } from '@/navigation/core/floatingTabBar';

interface TideraSectionListProps<Item, Section> extends SectionListProps<Item, Section> {
  ref?: Ref<SectionList<Item, Section>>;
  defaultPadding?: boolean;
}

export function TideraSectionList<Item, Section = DefaultSectionT>({
  defaultPadding = false,
  contentContainerStyle,
  ...props
}: TideraSectionListProps<Item, Section>) {
  const { content } = createCardStyles(useTheme());
  const paddingBottom = useFloatingTabBarHeight();
  return (
    <SectionList
      contentContainerStyle={[
        defaultPadding && content,
        contentContainerStyle,
        paddingBottom > 0 && { paddingBottom },
      ]}
      {...tideraScrollViewIndicatorProps}
      {...props}
    />
  );
}
