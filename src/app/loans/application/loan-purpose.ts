import { maxLength, required, type SchemaPathTree } from '@angular/forms/signals';
import type { ChosenCategory } from '@flows/goals/goal-category.component';

interface LoanPurpose {
  name: string;
  category: ChosenCategory | null;
  subcategory: number | '';
}

export const NO_PURPOSE: LoanPurpose = { name: '', category: null, subcategory: '' };

export function loanPurposeRules(path: SchemaPathTree<LoanPurpose>): void {
  required(path.name);
  maxLength(path.name, 50);
  required(path.category);
  required(path.subcategory);
}
