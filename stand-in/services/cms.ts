import { cmsStories } from '../sample/cmsStories';
import type { CreateService } from '../service';

const ROOT = '/cms/stories';
const WEB_APP = 'https://app.tidera.test';

/** A slug in which one folder may have any name. */
const toPattern = (slug: string) =>
  new RegExp(`^${slug.replaceAll(/[.+?^${}()|[\]\\]/g, '\\$&').replaceAll('*', '[^/]+')}$`);

const HALF_A_DAY_MS = 12 * 3_600_000;

/** The content that editors have written since the app was built. "POST /news" lets its news come out today. */
export const cms: CreateService = ({ now }) => {
  let newsDay: string | undefined;
  return ({ headers, method, path, query }) => {
    if (method === 'POST' && path === '/news')
      return {
        answer() {
          // A day that has begun in America too, also while it is evening there.
          newsDay = new Date(now() - HALF_A_DAY_MS).toISOString().slice(0, 10);
          return { status: 204 };
        },
      };
    if (method !== 'GET' || !path.startsWith(ROOT)) return undefined;
    const stories = cmsStories(`http://${headers.host}`, WEB_APP, newsDay);
    const slug = decodeURIComponent(path.slice(ROOT.length + 1));
    if (slug)
      return {
        name: 'CMS story',
        variables: { slug },
        answer() {
          const story = stories.find(({ full_slug }) => full_slug === slug);
          return story ? { body: { story } } : { status: 404, body: ['This record could not be found'] };
        },
      };
    const list = (name: string) => query.get(name)?.split(',') ?? [];
    return {
      name: 'CMS stories',
      variables: Object.fromEntries([...query].filter(([name]) => name !== 'token')),
      answer() {
        const [uuids, wanted, left] = ['by_uuids', 'by_slugs', 'excluding_slugs'].map(list);
        const found = stories
          .filter(({ full_slug }) => full_slug.startsWith(query.get('starts_with') ?? ''))
          .filter(({ uuid }) => !uuids?.length || uuids.includes(uuid))
          .filter(({ full_slug }) => !wanted?.length || wanted.some((one) => toPattern(one).test(full_slug)))
          .filter(({ full_slug }) => !left?.includes(full_slug))
          .toSorted((one, other) => other.created_at.localeCompare(one.created_at));
        return { body: { stories: found.slice(0, Number(query.get('per_page') ?? 25)) } };
      },
    };
  };
};
