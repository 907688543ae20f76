import {
  getActionFromState as resolveAction,
  getStateFromPath as resolve,
  type LinkingOptions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { isValid } from 'date-fns/isValid';

import { openBlogInBrowser } from '@/components/blog/openBlogInBrowser';
import { findInAllMaps } from '@/content/getFromAllMaps';
import { ProgramType } from '@/data/gql/enums';
import { NEW_LINKING_PREFIX } from '@/navigation/core/links';

import { openFromOutside } from './openFromOutside';
import { rootRoutes, signedOutRoutes } from './rootRoutes';

type Linking = LinkingOptions<ReactNavigation.RootParamList>;
type State = PartialState<NavigationState>;

const BLOG = /\/?blog(?:\/([^/?#]+))?/;
const INVITATION = /\/?pro\/clients\/join(?:\?|$)/;

/** A browser's address leaves out what a screen was not told, so that another part can stand in its place. */
const isYes = (text: string) => text === 'true' || text === '1';
/** What is no moment is left out. */
const toTime = (text: string) => (text && isValid(Number(text)) ? Number(text) : undefined);
/** What the screen does not know is left out. */
const oneOf = (known: readonly string[]) => (text: string) => (known.includes(text) ? text : undefined);
const toProgram = oneOf(Object.values(ProgramType));

/**
 * What an address may tell a screen beside its path. Any other name is dropped: it could open an inner screen without
 * what that one needs, or stand for something that only a screen can hand over.
 */
const FROM_QUERY = [
  'customHeaderTitle',
  'id',
  'initialSearchQuery',
  'isModal',
  'isQuickLog',
  'mealType',
  'mode',
  'navigateToTakeoverView',
  'newMetricType',
  'recommendedProgramType',
  'recommendedValue',
  'replacesMetricType',
  'shouldShowRecommended',
  'source',
  'startProgramFlow',
  'timestamp',
  'title',
  'tourKey',
];

function dropUnknown(path: string): string {
  const [way = '', ...query] = path.split('?');
  const told = new URLSearchParams(query.join('?'));
  const kept = FROM_QUERY.flatMap((name) => {
    const text = told.get(name);
    return text === null ? [] : [`${name}=${encodeURIComponent(text)}`];
  });
  return kept.length ? `${way}?${kept.join('&')}` : way;
}

/** Which path leads to which screen. What lies below the screen comes from the initial routes. */
const config = (isAuthorizing: boolean): NonNullable<Linking['config']> => ({
  initialRouteName: isAuthorizing ? 'Auth' : 'MainTabs',
  screens: {
    Auth: { screens: { Welcome: 'auth/welcome', SignIn: 'auth/sign-in' } },
    MainTabs: {
      initialRouteName: 'NowTab',
      screens: {
        NowTab: {
          path: 'now',
          initialRouteName: 'NowRoot',
          screens: {
            NowRoot: {
              path: 'dashboard/:connect-sensor?',
              parse: { navigateToTakeoverView: oneOf(['dayData', 'dailyMacros', 'habits']) },
            },
            SensorModule: 'mysensor',
            ProgramDetails: { path: 'ProgramDetails', alias: ['program-details'] },
            DayReview: 'day-review/:date?',
            EntryDetail: 'entry/:id',
            NotFound: { path: '*', alias: [{ path: 'glucose-game', exact: true }] },
          },
        },
        TrendsTab: { path: 'my-data', initialRouteName: 'TrendsHome' },
        MoreTab: {
          initialRouteName: 'MoreHome',
          screens: {
            Settings: {
              initialRouteName: 'SettingsRoot',
              screens: {
                SettingsRoot: 'settings',
                Personalization: 'profile-info',
                Disclaimer: 'disclaimer',
                NotificationSettings: 'notifications-settings',
                ReferFriend: 'refer-friend',
                AiAssistants: 'ai-assistants',
              },
            },
            MetabolicPanelHome: 'labs',
          },
        },
      },
    },
    LoggingNonFood: {
      path: 'new/:type?/:note?/:timestamp?',
      // Of any other kind the form would make a log that the backend does not take.
      parse: { timestamp: toTime, type: oneOf(['EXERCISE', 'LIFESTYLE', 'NOTE']) },
    },
    LoggingWithMacros: {
      path: 'log/:mode?/:isQuickLog?/:source?',
      parse: { isQuickLog: isYes, timestamp: toTime },
    },
    LearnContent: { path: 'learn/:slug', parse: { isModal: isYes } },
    HabitSelection: { path: 'habits', parse: { shouldShowRecommended: isYes } },
    ProgramFlowModal: {
      screens: {
        ProgramSelection: {
          path: 'programs',
          parse: { recommendedProgramType: toProgram, startProgramFlow: toProgram },
        },
      },
    },
    NewHabitRecommendationFlow: 'new-habit-recommendation',
  },
});

function readInvitation(path: string): State {
  const query = path.replace(/^[^?]*/, '');
  const token = new URLSearchParams(query).get('token') ?? undefined;
  return { routes: [{ name: 'ClientInvitation', params: { token } }] };
}

/** Built-in content opens over the library. */
function readContent(slug: string | undefined): State | undefined {
  const item = slug ? findInAllMaps(slug) : null;
  if (!item || item.__type === 'post') return undefined;
  const content =
    item.__type === 'recipe'
      ? {
          name: 'library/recipe-show',
          params: { storyblokUuid: item.uuid, recipeContent: item.content, recipeSlug: item.slug },
        }
      : { name: 'library/story-show', params: { slug: item.slug } };
  const library = { name: 'LibraryTab', state: { routes: [{ name: 'library' }] } };
  const more = { name: 'MoreTab', state: { index: 1, routes: [{ name: 'MoreHome' }, library] } };
  return { index: 1, routes: [{ name: 'MainTabs', state: { routes: [more] } }, content] };
}

/** A visitor's link opens none of the member's screens, and the other way round. */
function keepOpenTo(screens: object, state: State | undefined): State | undefined {
  const routes = state?.routes.filter(({ name }) => name in screens);
  return routes?.length ? { index: routes.length - 1, routes } : undefined;
}

/** Where a link leads: its path and query, without the prefix. */
const getStateFromPath: typeof resolve = (path, options) => {
  const blog = BLOG.exec(path);
  if (blog) {
    const content = readContent(blog[1]);
    if (content) return content;
    void openBlogInBrowser(blog[1] ?? `${NEW_LINKING_PREFIX}/blog`);
    return { routes: [{ name: 'MainTabs' }] };
  }
  const screens = options?.initialRouteName === 'Auth' ? signedOutRoutes : rootRoutes;
  return keepOpenTo(
    screens,
    INVITATION.test(path) ? readInvitation(path) : resolve(dropUnknown(path), options),
  );
};

const getActionFromState: typeof resolveAction = (state, options) => {
  const action = resolveAction(state, options);
  return action && openFromOutside(action);
};

export const deepLinkConfig = { config, linking: { getStateFromPath, getActionFromState } };
