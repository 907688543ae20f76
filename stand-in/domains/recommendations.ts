/*
 * Serves the sample recommendations with the member's own state laid over them. What
 * updateRecommendationStatus stores under the member's id in the shared world is read back by
 * getRecommendations, so a change made in one call shows in the next query.
 */
import { sampleRecommendations } from '../sample/recommendations';
import type { RecommendationMetadata, Resolvers } from '../types';

export const recommendations: Resolvers = {
  Query: {
    getRecommendations(_, { input: { supportedTypes } }, { member, world, address }) {
      if (member.daysWithSensor === 0) return [];
      const changed = world.written.recommendations[member.id] ?? {};
      const { habits = [] } = world.diary(member.id);
      /** Whoever has the habit with that target has accepted it, wherever they did. */
      const isFollowed = ({ metricType, recommendedTargetValue }: Partial<RecommendationMetadata>) =>
        habits.some(
          (habit) =>
            !habit.endDate && habit.metricType === metricType && habit.targetValue === recommendedTargetValue,
        );
      // Later spreads win: first the sample's own fields, then COMPLETED when an open habit has
      // the same metric and target, then whatever is stored for this id. A stored status therefore
      // hides COMPLETED even while the habit is open.
      return sampleRecommendations(world.written.begun, address)
        .filter(({ type }) => supportedTypes.includes(type))
        .map((recommendation) => ({
          ...recommendation,
          ...(isFollowed(recommendation.metadata) && { status: 'COMPLETED' as const }),
          ...changed[recommendation.id],
        }));
    },
  },
  Mutation: {
    createRecommendations: () => true,
    updateRecommendationStatus(_, { input: { id, status } }, { member, world, now }) {
      world.change(({ recommendations: changed }) => {
        // Copies the member's earlier entries first, so that changing one id leaves the others
        // standing.
        changed[member.id] = { ...changed[member.id], [id]: { status, updatedAt: now() } };
      });
      return true;
    },
  },
};
