import { add } from '../../ledger.ts';
import { type Call, refuse, signedIn } from '../../operations.ts';
import type { Customer, World } from '../../world.ts';
import { balanceOf, seeded } from '../loans/state.ts';
import type { Community } from './catalogue.ts';
import { communityOf, join } from './membership.ts';

const QUOTA = 2_000_000;
const AGREEMENT = 52;

const CONTRACT = `<h3>Contrato de préstamo rotativo</h3>
<p>El aliado te presta para comprar sus productos, hasta el cupo que ves arriba. Cada compra es un préstamo con sus propias cuotas.</p>
<p>Pagas intereses solo por lo que usas. Lo que pagas vuelve a tu cupo.</p>
<p>Lee las tarifas en <a>aliados.example/tarifas</a>.</p>`;

const openLoans = ({ loans }: Customer, { provider }: Community) =>
  loans.filter(({ vault, isFinished }) => provider && vault === provider && !isFinished);

/** What the partner still lends; nothing for communities that do not. */
export const quotaOf = (me: Customer, community: Community) =>
  community.type === 7
    ? {
        quota: QUOTA,
        quota_available: add(QUOTA, ...openLoans(me, community).map((loan) => -balanceOf(loan))),
      }
    : {};

export function checkPaidBack(me: Customer, community: Community): void {
  if (openLoans(me, community).length)
    throw refuse(409, 'CONFLICT', 'Aún tienes préstamos|Termina de pagarlos para abandonar esta comunidad.');
}

/** As if the customer had joined long ago, and bought something every month since. */
export function buyOnCredit(me: Customer, { communities }: Pick<World, 'communities'>, count = 7): void {
  const community = communities.find(({ type }) => type === 7)!;
  join(me, community);
  const loans = Array.from({ length: count }, (_, at) =>
    seeded({
      id: 700 + count - at,
      name: `Pedido ${count - at}`,
      subcategory: 60,
      vault: community.provider,
      requested: 150_000 + 10_000 * at,
      steps: 12,
      paid: at,
      startedDaysAgo: 30 * at + 5,
    }),
  );
  me.loans.push(...loans);
}

export interface CreditContract {
  vault_id: number | string;
  agreement_id: number;
}

/** The community of a partner who lends. */
function lenderOf(vault: number | string, world: World): Community {
  const community = communityOf(vault, world);
  if (community.type !== 7)
    throw refuse(409, 'CONFLICT', 'Hay un problema|Esta comunidad no otorga préstamos.');
  return community;
}

/** The contract makes the customer a member; a second time changes nothing. */
export function acceptCredit(me: Customer, { vault_id, agreement_id }: CreditContract, world: World): object {
  if (agreement_id !== AGREEMENT)
    throw refuse(422, 'UNPROCESSABLE', 'Hay un problema|Este contrato ya no está vigente.');
  if (!me.lender.isAvailable)
    throw refuse(409, 'CONFLICT', 'No podemos prestarte|Este crédito es para mayores de edad.');
  join(me, lenderOf(vault_id, world));
  return {};
}

interface Asked {
  vault_id: number | string;
}

export const partnerCreditOperations = signedIn({
  'POST loans/byVault': (_, { body }: Call<Asked>, world) => {
    lenderOf(body.vault_id, world);
    return { agreement_id: AGREEMENT, content: CONTRACT };
  },
  'POST loans/userQuota': (_, { body }: Call<Asked>, world) => {
    lenderOf(body.vault_id, world);
    return { total_quota: QUOTA };
  },
});
