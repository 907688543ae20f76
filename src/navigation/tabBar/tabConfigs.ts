/*
 * Holds the kind, title, icons and navigator index of each tab, and finds a tab's entry by that
 * index.
 */
import { SvgIcon } from '@/design-system/icons/SvgIcon';

/** What each tab shows, by its place among the navigator's routes. */
export const tabConfigs = {
  now: {
    type: 'now',
    title: 'Today',
    icons: [SvgIcon.TodayTabSelected, SvgIcon.TodayTabUnselected],
    index: 0,
  },
  addEntry: { type: 'addEntry', title: undefined, icons: undefined, index: 1 },
  trends: {
    type: 'trends',
    title: 'My Data',
    icons: [SvgIcon.TrendsTabSelected, SvgIcon.TrendsTabUnselected],
    index: 2,
  },
  more: {
    type: 'more',
    title: 'More',
    icons: [SvgIcon.MoreTabIconSelected, SvgIcon.MoreTabIconUnselected],
    index: 3,
  },
} as const;

export type TabConfig = (typeof tabConfigs)[keyof typeof tabConfigs];

/**
 * Goes by the index field, not by the order of the keys. A number that no entry has, such as 4,
 * gives the Today tab.
 */
export const tabConfigForIndex = (index: number): TabConfig =>
  Object.values(tabConfigs).find((config) => config.index === index) ?? tabConfigs.now;
