import { useState } from 'react';

import { type FieldRule, type FieldValue, getFieldError } from './fieldRules';

type Rules = Readonly<Record<string, FieldRule>>;
type FormValues<R extends Rules> = { [Key in keyof R]?: FieldValue };

export interface FormState<R extends Rules> {
  values: FormValues<R>;
  /** The first values: fields keep their own text from then on. */
  initialValues: FormValues<R>;
  isDirty: boolean;
  isValid: boolean;
  change: (key: keyof R, value: string) => void;
  blur: (key: keyof R) => void;
  /** Shows what is wrong with any field. */
  touchAll: () => void;
  /** Whether or not the member has been there. */
  getError: (key: keyof R) => string | undefined;
  /** Only once the member has left the field. */
  getShownError: (key: keyof R) => string | undefined;
}

/** The values of a form's fields, and what is wrong with them. */
export function useFormState<R extends Rules>(rules: R, getInitialValues: () => FormValues<R>): FormState<R> {
  const [initialValues] = useState(getInitialValues);
  const [values, setValues] = useState(initialValues);
  const [touched, setTouched] = useState<readonly (keyof R)[]>([]);
  const keys: (keyof R)[] = Object.keys(rules);
  const getError = (key: keyof R) => {
    const rule = rules[key];
    return rule && getFieldError(rule, values[key]);
  };
  return {
    values,
    initialValues,
    isDirty: keys.some((key) => String(values[key] ?? '') !== String(initialValues[key] ?? '')),
    isValid: !keys.some(getError),
    change: (key, value) => setValues((current) => ({ ...current, [key]: value })),
    blur: (key) => setTouched((current) => (current.includes(key) ? current : [...current, key])),
    touchAll: () => setTouched(keys),
    getError,
    getShownError: (key) => (touched.includes(key) ? getError(key) : undefined),
  };
}
