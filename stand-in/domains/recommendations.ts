import { sampleRecommendations } from '../sample/recommendations';
import type { Resolvers } from '../types';

export const recommendations: Resolvers = {
  Query: {
    getRecommendations(_, { input: { supportedTypes } }, { member, world, address }) {
      if (member.daysWithSensor === 0) return [];
      const changed = world.written.recommendations[member.id] ?? {};
      return sampleRecommendations(world.written.begun, address)
        .filter(({ type }) => supportedTypes.includes(type))
        .map((recommendation) => ({ ...recommendation, ...changed[recommendation.id] }));
    },
  },
  Mutation: {
    createRecommendations: () => true,
    updateRecommendationStatus(_, { input: { id, status } }, { member, world, now }) {
      world.change(({ recommendations: changed }) => {
        changed[member.id] = { ...changed[member.id], [id]: { status, updatedAt: now() } };
      });
      return true;
    },
  },
};
