import type { Resolvers } from '../types';

export const glp1: Resolvers = {
  Query: {
    glp1ProgramProfile: (_, _input, { member, world }) => world.diary(member.id).glp1Profile ?? null,
  },
  Mutation: {
    setGLP1ProgramProfile(_, { input }, { member, world }) {
      const diary = world.diary(member.id);
      const { treatmentState, ...rest } = { ...diary.glp1Profile, ...input };
      const profile = { ...rest, treatmentState: treatmentState ?? 'NOT_SET' };
      world.change(() => (diary.glp1Profile = profile));
      return profile;
    },
  },
};
