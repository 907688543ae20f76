/*
 * Turns eligibility into a visible sheet, either after a delay or through a banner, depending on a
 * feature flag. The sheet goes from 'closed' to 'due' by the timer, and to 'held' once it is
 * shown, the banner is pressed or a request comes in. Only 'due' depends on eligibility, so
 * recording the question as shown does not close it.
 */
import { useCallback, useEffect, useRef, useState } from 'react';

import { hidePrompt, showPrompt } from '@/data/prompts/promptBanners';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { useAnnouncementBudget } from '@/navigation/core/useAnnouncementBudget';

import { onNpsRequest } from './npsRequests';
import { useNpsState } from './useNpsState';
import { useShowNPSModal } from './useShowNPSModal';

const SHEET_DELAY_MS = 5000;
const BANNER = 'npsBanner';

/** When the question is on view: by itself, or after a press on its banner over Today. */
export function useNpsPrompt() {
  const isEligible = useShowNPSModal();
  const startsWithBanner = Boolean(useFeatureFlag('mobile_nps_banner_presentation'));
  const { isPromoHeldBack } = useAnnouncementBudget();
  const [, store] = useNpsState();
  /** Whoever has seen the question is no longer to be asked, so what is on view is held there. */
  const [sheet, setSheet] = useState<'closed' | 'due' | 'held'>('closed');
  // A ref, so that a change neither renders again nor restarts the effect that reads it.
  const isBannerOnView = useRef(false);

  const recordShown = useCallback(() => store((before) => ({ ...before, shownAt: Date.now() })), [store]);
  const hold = useCallback(() => setSheet('held'), []);
  useEffect(() => onNpsRequest(hold), [hold]);

  // The announcement budget is asked only for the banner; the sheet passes `countedPromo` on
  // instead.
  const isWanted = isEligible && !(startsWithBanner && isPromoHeldBack);
  useEffect(() => {
    if (!isWanted) {
      // A banner already on view stays until it is pressed or closed; one still waiting is
      // withdrawn.
      if (!isBannerOnView.current) hidePrompt(BANNER);
      setSheet((now) => (now === 'due' ? 'closed' : now));
      return undefined;
    }
    if (!startsWithBanner) {
      // Leaves a held sheet alone, such as one requested during the five seconds.
      const timer = setTimeout(() => setSheet((now) => (now === 'closed' ? 'due' : now)), SHEET_DELAY_MS);
      return () => clearTimeout(timer);
    }
    showPrompt({
      id: BANNER,
      message: 'Are you loving Tidera? Let us know!',
      countedPromo: true,
      buttonId: `${BANNER}.button`,
      closeButtonId: `${BANNER}.close`,
      onShow: () => (isBannerOnView.current = true),
      onPress() {
        posthogCapture('NPS - banner pressed');
        hold();
      },
      onClose() {
        isBannerOnView.current = false;
        recordShown();
      },
    });
    return undefined;
  }, [isWanted, hold, recordShown, startsWithBanner]);

  return {
    isVisible: sheet === 'held' || (sheet === 'due' && isWanted),
    /** The banner has taken the turn of a promotion already. */
    countedPromo: !startsWithBanner,
    recordSheetShown() {
      hold();
      recordShown();
    },
    close: () => setSheet('closed'),
    hideBanner: () => hidePrompt(BANNER),
  };
}
