import { glucoseHealthPgoram } from './programs/glucoseHealthPgoram';
import { heartHealthProgram } from './programs/heartHealthProgram';
import { weightChangeProgram } from './programs/weightChangeProgram';
import { articlesOf } from './writing/articlesOf';

/** What each program is about. */
export const programs = articlesOf('programs', [
  glucoseHealthPgoram,
  heartHealthProgram,
  weightChangeProgram,
]);
