import type { AbstractControl, FormGroup, ValidationErrors } from '@angular/forms';

const RULES = {
  /** Ignoring letter case. */
  sameWord: (value: string, first: string) => value.toUpperCase() === first.toUpperCase(),
  /** Exactly; what is still empty does not differ. */
  sameInput: (value: string, first: string) => !value || value === first,
};
type Rule = keyof typeof RULES;

/** The control named "…sec" repeats the others: it carries the error, or none at all. */
export function confirm(rule: Rule, group: FormGroup, keys: string[]): ValidationErrors | null {
  const values = keys.map((key) => String(group.get(key)?.value ?? ''));
  const errors = values.every((value) => RULES[rule](value, values[0])) ? null : { [rule]: true };
  group.get(keys.find((key) => key.includes('sec')) ?? '')?.setErrors(errors);
  return errors;
}

export const ValidatorSame =
  (spec: Partial<Record<Rule, string[]>>) =>
  (group: AbstractControl): ValidationErrors | null => {
    const errors = Object.entries(spec).map(([rule, keys]) =>
      confirm(rule as Rule, group as FormGroup, keys),
    );
    return errors.some(Boolean) ? Object.assign({}, ...errors) : null;
  };
