/*
 * Writes stored answers as text for the member, with a fixed wording for what is absent.
 */
import { capitalise } from '@/lib/stringUtils';

import type { HealthProfileOption } from './HealthProfileOption';

type Options = readonly HealthProfileOption[];

const NOT_SET = 'Not set';
/**
 * Looked up before the options, so these two read the same for any question.
 */
const YES_OR_NO: Readonly<Record<string, string>> = { yes: 'Yes', no: 'No' };

/** The label of a stored answer. What the member has written is shown as a title. */
const formatHealthProfileOptionValue = (value: string, options: Options = []): string =>
  YES_OR_NO[value] ??
  options.find(({ id }) => id === value)?.label ??
  value.split('-').map(capitalise).join(' ');

/**
 * '0' is a text that is not empty, so it is shown as an answer.
 */
export const formatHealthProfileChoice = (value?: string, options?: Options): string =>
  value ? formatHealthProfileOptionValue(value, options) : NOT_SET;

/**
 * An empty list joins to an empty text, which gives way to 'None'.
 */
export const formatHealthProfileList = (values: readonly string[] = [], options?: Options): string =>
  values.map((value) => formatHealthProfileOptionValue(value, options)).join(', ') || 'None';

/**
 * False is an answer; only undefined is not.
 */
export const formatHealthProfileBoolean = (value?: boolean): string =>
  value === undefined ? NOT_SET : value ? 'Yes' : 'No';
