import type { Amount } from '@core/format/money';
import type { HistoryOf } from '@core/navigation/pages/home';

/** What the history is of, and how the backend is asked for it. */
interface HistoryScope {
  title: string;
  /** The pocket, community or goal; without one the whole account. */
  purse?: { name: string; caption: string; balance: Amount };
  filter: number | string | null;
  typeQuery: number;
  /** Money of a goal never leaves the account by itself. */
  isActivityOnly?: boolean;
}

export function historyScope({
  isCofre,
  cofre,
  isChest,
  isGoal,
  isGoalVault,
  goal,
}: HistoryOf): HistoryScope {
  if (isCofre && cofre) {
    const caption = isChest ? 'Saldo del cofre' : 'Saldo del la comunidad';
    return {
      title: isChest ? 'HISTORIAL DEL COFRE' : 'HISTORIAL DE LA COMUNIDAD',
      purse: { name: cofre.name_vault, caption, balance: cofre.balance ?? 0 },
      filter: cofre.vault_id,
      typeQuery: 0,
    };
  }
  if ((isGoal || isGoalVault) && goal) {
    return {
      title: 'MI HISTORIAL',
      purse: { name: goal.name_goal, caption: 'Saldo de meta', balance: goal.balance },
      filter: goal.goal_id,
      typeQuery: isGoalVault ? 3 : 1,
      isActivityOnly: true,
    };
  }
  return { title: 'MI HISTORIAL', filter: null, typeQuery: 2 };
}
