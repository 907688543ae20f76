/*
 * Opens a document, keeps it in state and closes it when the address changes or the component
 * unmounts, with a way to try again after a failure.
 */
import { useEffect, useState } from 'react';

import type { Loading } from '@/design-system/layout/Loaded';
import { logger } from '@/lib/instrumentation/logger';
import type { PdfDocument } from '@/platform/pdf';

/** A document for as long as it is on view. */
export function usePdf(
  open: (url: string) => Promise<PdfDocument>,
  url: string,
): Loading<PdfDocument | undefined> {
  const [data, setData] = useState<PdfDocument>();
  const [hasFailed, setHasFailed] = useState(false);
  const [tries, setTries] = useState(1);
  useEffect(() => {
    let isWanted = true;
    let close = () => {};
    open(url).then(
      (document) => {
        // The document arrived after the cleanup had run, so nobody else would close it.
        if (!isWanted) return document.close();
        close = document.close;
        setData(document);
      },
      (error: unknown) => {
        logger.warn('[usePdf] The document could not be opened', { error });
        if (isWanted) setHasFailed(true);
      },
    );
    return () => {
      isWanted = false;
      close();
    };
  }, [open, tries, url]);
  // Raising `tries` is what runs the effect again: going from 1 to 2 changes a dependency while
  // the address stays the same.
  const refetch = () => {
    setHasFailed(false);
    setTries(tries + 1);
  };
  return { data, isPending: !data, isLoadingError: hasFailed, refetch };
}
