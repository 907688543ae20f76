import type { Resolvers } from '../types';

/** A phone's token belongs to the member who registered it last. */
export const notifications: Resolvers = {
  Mutation: {
    registerNotificationsToken(_, { input: { token } }, { member, world }) {
      world.change(({ pushTokens }) => (pushTokens[token] = member.id));
      return true;
    },
    removeNotificationToken(_, { input: { token } }, { world }) {
      world.change(({ pushTokens }) => delete pushTokens[token]);
      return true;
    },
  },
};
