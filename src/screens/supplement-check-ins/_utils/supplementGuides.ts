/*
 * Maps supplement kinds to the web addresses of their guides, built on one configured base
 * address. A supplement without an entry gives undefined.
 */
import { SHORT_LINK_URL } from '@/constants/environment';
import { CheckInSubType } from '@/data/gql/enums';

/**
 * Partial makes a lookup possibly undefined for the type checker, so callers have to handle a
 * missing guide. Keys must match exactly.
 */
const SUPPLEMENT_LEARN_MORE_URLS: Partial<Record<string, string>> = {
  [CheckInSubType.PsylliumHusk]: `${SHORT_LINK_URL}/psyllium-fiber-supplement-guide`,
  [CheckInSubType.Omega_3]: `${SHORT_LINK_URL}/omega-3-supplement-guide`,
  [CheckInSubType.Zadu]: `${SHORT_LINK_URL}/zadu-nattokinase-supplement-guide`,
  [CheckInSubType.Zizi]: `${SHORT_LINK_URL}/loam-fiber-supplement-guide`,
};

/** The guide to a supplement. Some have none. */
export const getLearnMoreUrl = (supplement: string | null | undefined): string | undefined =>
  SUPPLEMENT_LEARN_MORE_URLS[supplement ?? ''];
