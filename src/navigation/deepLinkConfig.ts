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
/** Of any other kind the form would make a log that the backend does not take. */
const toKindOfLog = (text: string) => (['EXERCISE', 'LIFESTYLE', 'NOTE'].includes(text) ? text : undefined);
/** For what only a screen can hand over: no address can say it. */
const leaveOut = () => undefined;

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
            NowRoot: 'dashboard/:connect-sensor?',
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
      parse: { timestamp: toTime, type: toKindOfLog },
    },
    LoggingWithMacros: {
      path: 'log/:mode?/:isQuickLog?/:source?',
      parse: { existingData: leaveOut, isQuickLog: isYes, timestamp: toTime },
    },
    LearnContent: 'learn/:slug',
    HabitSelection: 'habits',
    ProgramFlowModal: {
      screens: {
        ProgramSelection: {
          path: 'programs',
          parse: { recommendedBy: leaveOut, recommendedHabits: leaveOut },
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
  return keepOpenTo(screens, INVITATION.test(path) ? readInvitation(path) : resolve(path, options));
};

const getActionFromState: typeof resolveAction = (state, options) => {
  const action = resolveAction(state, options);
  return action && openFromOutside(action);
};

export const deepLinkConfig = { config, linking: { getStateFromPath, getActionFromState } };
