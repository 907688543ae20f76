import { SCHEME_PREFIX } from '@/navigation/core/links';
import { openUrl } from '@/platform/openUrl';

const OTHERS = [SCHEME_PREFIX, 'mailto:', 'tel:'];

/** Web pages load where they are. What another program answers, or the app itself, goes to the phone. */
export function onShouldStartLoadWithRequest({ url }: { url: string }): boolean {
  if (!OTHERS.some((scheme) => url.startsWith(scheme))) return true;
  void openUrl(url);
  return false;
}
