import { Layout } from '@/constants/Layout';

/** Keeps what a page holds clear of its edges. */
export const pagePadding = { paddingHorizontal: Layout.padding.screenHorizontal, paddingVertical: 16 };
